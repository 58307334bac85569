import type { ScreenProps } from './routes';

type Navigation = Pick<
  ScreenProps<'OtherUserProfile' | 'SingleVideoScreen'>['navigation'],
  'getState' | 'goBack' | 'popTo'
>;

/** From a page without a way back: to the feed, or to the shops for buyers, who have no feed. */
export function leaveForHome(navigation: Navigation): void {
  const { routeNames } = navigation.getState();
  const home = (['Home', 'Shop'] as const).find((name) => routeNames.includes(name));
  if (home) navigation.popTo(home);
  // The profile's tab has neither, only the page on which one was.
  else navigation.goBack();
}
