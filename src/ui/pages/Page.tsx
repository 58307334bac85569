import { DrawerActions, NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  type ReactNode,
} from 'react';
import { ImageBackground, StyleSheet, View, type ColorValue } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { focusHeading, noteFocus } from '@/platform/window/focusPlace';
import { onceInView, whileFocused } from '@/services/navigation/focus';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { PageColor, WView } from '@/ui/widgets';

import { Header, type HeaderProps } from './Header';

/** Besides its own, a page takes the inputs of the app bar, such as its right button's. */
export interface PageProps extends Omit<HeaderProps, 'HeaderTitle' | 'onPressHeaderLeft'> {
  /** Without one, the product's logo stands in the app bar. */
  title?: string;
  /** The left button opens the side menu; otherwise it goes back. */
  hasMenu?: boolean;
  /** Takes the place of what the left button does. */
  onBack?: () => void;
  /**
   * Runs each time the page comes into view, and when it is opened with other parameters while it is
   * there. What it returns runs when the page is left.
   */
  onFocus?: () => void | (() => void);
  /** Of the app bar and the main buttons; `buyerAppPrimary` on profile pages. */
  color?: ColorValue;
  /** Stands under the app bar on one ground with it, which has a picture then. */
  top?: ReactNode;
  /** Stays in view under the content, such as the main button. */
  foot?: ReactNode;
  children?: ReactNode;
}

/** The frame of every page: the app bar, which reaches under the phone's status bar, and the ground. */
export function Page({
  title,
  hasMenu = false,
  onBack,
  onFocus,
  color = Colors.primary,
  top,
  foot,
  children,
  ...bar
}: PageProps) {
  const navigation = useContext(NavigationContext);
  const params = useContext(NavigationRouteContext)?.params;
  const unsafe = useContext(SafeAreaInsetsContext)?.top ?? 0;

  const step = useEffectEvent(() => onFocus?.());
  useLayoutEffect(
    () => (navigation ? whileFocused(navigation, () => step()) : step()),
    [navigation, params],
  );

  const frame = useRef<View>(null);
  /** That of a shop comes with the shop. */
  const hasTitle = Boolean(title);
  useEffect(() => {
    if (navigation) onceInView(navigation, () => focusHeading(frame.current));
  }, [navigation, hasTitle]);

  const giveFocusBack = useRef<() => void>(undefined);
  useEffect(() => {
    if (!navigation) return undefined;
    return whileFocused(navigation, () => {
      giveFocusBack.current?.();
      return () => {
        giveFocusBack.current = noteFocus();
      };
    });
  }, [navigation]);

  const leave = () => {
    if (hasMenu) navigation?.dispatch(DrawerActions.openDrawer());
    else navigation?.goBack();
  };

  const appBar = (
    <WView style={{ height: Utils.scaleSize(54) + unsafe, paddingTop: unsafe }}>
      <Header
        HeaderTitle={title}
        logoWithTovi={title === undefined}
        showToviIcon={false}
        // What is wide beside the title needs the room that it takes otherwise.
        showLagerLabel={!bar.leftBtnTxt && !bar.rightBtnTxt && !bar.showToviIconOnRight}
        isShowMenuIcon={hasMenu}
        isShowTxtBtn={Boolean(bar.leftBtnTxt)}
        onPressHeaderLeft={onBack ?? leave}
        showRightIcon={Boolean(bar.onPressHeaderRight)}
        showRightTxtButton={Boolean(bar.rightBtnTxt)}
        {...bar}
      />
    </WView>
  );

  return (
    <View ref={frame} style={styles.page}>
      <WView backgroundColor={color}>
        {top ? (
          <ImageBackground source={Images.SellerZoneBackground} imageStyle={styles.picture}>
            {appBar}
            {top}
          </ImageBackground>
        ) : (
          appBar
        )}
      </WView>
      <PageColor value={color}>
        {children}
        {foot && <WView style={styles.foot}>{foot}</WView>}
      </PageColor>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  picture: { width: '100%', height: '100%' },
  foot: {
    gap: Utils.scaleSize(10),
    padding: Utils.scaleSize(16),
    borderTopWidth: 1,
    borderColor: Colors.lighterGray,
  },
});
