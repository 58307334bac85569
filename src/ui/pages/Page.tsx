import { DrawerActions, NavigationContext } from '@react-navigation/native';
import { useContext, useEffectEvent, useLayoutEffect, type ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { whileFocused } from '@/services/navigation/focus';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Header, WView, type HeaderProps } from '@/ui/widgets';

/** Besides its own, a page takes the inputs of the app bar, such as its right button's. */
export interface PageProps extends Omit<HeaderProps, 'HeaderTitle' | 'onPressHeaderLeft'> {
  /** Without one, the product's logo stands in the app bar. */
  title?: string;
  /** The left button opens the side menu; otherwise it goes back. */
  hasMenu?: boolean;
  /** Takes the place of what the left button does. */
  onBack?: () => void;
  /** Runs each time the page comes into view; what it returns runs when the page is left. */
  onFocus?: () => void | (() => void);
  barColor?: ColorValue;
  children?: ReactNode;
}

/** The frame of every page: the app bar, which reaches under the phone's status bar, and the ground. */
export function Page({
  title,
  hasMenu = false,
  onBack,
  onFocus,
  barColor = Colors.primary,
  children,
  ...bar
}: PageProps) {
  const navigation = useContext(NavigationContext);
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;

  const step = useEffectEvent(() => onFocus?.());
  useLayoutEffect(
    () => (navigation ? whileFocused(navigation, () => step()) : step()),
    [navigation],
  );

  const leave = () => {
    if (hasMenu) navigation?.dispatch(DrawerActions.openDrawer());
    else navigation?.goBack();
  };

  return (
    <WView flex backgroundColor={Colors.white}>
      <WView
        backgroundColor={barColor}
        style={{ height: Utils.scaleSize(54) + top, paddingTop: top }}
      >
        <Header
          HeaderTitle={title}
          logoWithTovi={title === undefined}
          showToviIcon={false}
          // Texts beside the title need the room that it takes otherwise.
          showLagerLabel={!bar.leftBtnTxt && !bar.rightBtnTxt}
          isShowMenuIcon={hasMenu}
          isShowTxtBtn={Boolean(bar.leftBtnTxt)}
          onPressHeaderLeft={onBack ?? leave}
          showRightIcon={Boolean(bar.onPressHeaderRight)}
          showRightTxtButton={Boolean(bar.rightBtnTxt)}
          {...bar}
        />
      </WView>
      {children}
    </WView>
  );
}
