import type { RouteName, ScreenProps } from '@/services/navigation';

import { ScreenNotice } from './ScreenNotice';

/** "DrawerMyAddress" reads "My Address". */
const titleOf = (route: string) =>
  route.replace(/^Drawer|Tab$/g, '').replace(/(?<=[a-z])(?=[A-Z])/g, ' ');

/** The page of every route whose screen has yet to be built. */
export function NotThereYet({ navigation, route }: ScreenProps<RouteName>) {
  const title = titleOf(route.name);
  const canGoBack = navigation.canGoBack();
  return (
    <ScreenNotice
      title={title}
      message={`"${title}" is not there yet.`}
      buttonLabel="GO BACK"
      onPress={canGoBack ? navigation.goBack : undefined}
      onPressMenu={canGoBack ? undefined : navigation.openDrawer}
    />
  );
}
