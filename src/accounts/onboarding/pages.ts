import { Colors, Strings } from '@/ui/assets';

import { CelebrityPicture, FunPicture, MarketPicture, SvgComponent } from './drawings';

/** The last page can only be finished, not skipped. */
export const pages = [
  {
    color: Colors.onBoardingBackground1,
    Picture: FunPicture,
    title: Strings.shopping_with_fun,
    subtitle: Strings.zavu_shopping_and_entertainment,
    nextEvent: 'next_1',
    skipEvent: 'skip_1',
  },
  {
    color: Colors.onBoardingBackground2,
    Picture: MarketPicture,
    title: Strings.virtual_market,
    subtitle: Strings.your_own_store,
    nextEvent: 'next_2',
    skipEvent: 'skip_2',
  },
  {
    color: Colors.onBoardingBackground3,
    Picture: CelebrityPicture,
    title: Strings.become_a_celebrity,
    subtitle: Strings.get_name_fame,
    nextEvent: 'next_3',
    skipEvent: 'skip_3',
  },
  {
    color: Colors.onBoardingBackground4,
    Picture: SvgComponent,
    title: Strings.get_started,
    subtitle: Strings.world_of_shopping,
    nextEvent: 'next_4',
    skipEvent: undefined,
  },
] as const;
