import { shareLink } from '@/services/links/shareLink';
import { Strings } from '@/ui/assets';

/** Hands on a link that opens the shop's page in the app. */
export const shareShop = (vendorId: string): Promise<boolean> =>
  shareLink({
    title: Strings.video_link,
    text: 'Check out this seller profile on Tovi Riri: ',
    kind: 'stores',
    id: vendorId,
  });
