import type { ScreenProps } from './routes';

type Navigation = Pick<
  ScreenProps<'OtherUserProfile' | 'SingleVideoScreen'>['navigation'],
  'getState' | 'goBack' | 'popTo'
>;

/** From a page that nobody asked for: to the feed. Buyers have none, and get back to where they were. */
export function leaveForHome(navigation: Navigation): void {
  if (navigation.getState().routeNames.includes('Home')) navigation.popTo('Home');
  else navigation.goBack();
}
