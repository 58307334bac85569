/*
 * Draws the app's top bar in three columns: a button on the left, a logo or title and perhaps a
 * search field in the centre, and one button on the right. `AppBar` gets its column widths from
 * `weights` and passes all its props to each part, which picks what it needs. The store adds one
 * thing, whether the form's data are being checked, and that disables the right button in some of
 * its forms. The presses are left to the caller.
 */
import { clamp } from 'es-toolkit/math/clamp';
import { StyleSheet, TextInput, type ColorValue } from 'react-native';
import { connect } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { checkDataSlice } from '@/state/slices/accounts';
import type { RootState } from '@/state/store';
import { Colors, Images, textSize, TextStyles } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

export interface HeaderProps {
  /**
   * On unless it is `false`, like `isShowMenuIcon`, `logoWithTovi`, `showToviIcon` and
   * `showRightIcon`. The other switches are off until set.
   */
  isShowLeftBtn?: boolean;
  /** The left button opens the drawer; otherwise it goes back. */
  isShowMenuIcon?: boolean;
  /**
   * Puts `leftBtnTxt` in place of either icon, whatever `isShowMenuIcon` says.
   */
  isShowTxtBtn?: boolean;
  leftBtnTxt?: string;
  onPressHeaderLeft?: () => void;
  /** The product's logo stands in place of the title. */
  logoWithTovi?: boolean;
  showToviIcon?: boolean;
  /**
   * Seen only when `logoWithTovi` is `false`.
   */
  HeaderTitle?: string;
  searchBarEnable?: boolean;
  onChangeText?: (text: string) => void;
  /**
   * Changes no label itself: it gives the centre column more room, as does the next one.
   */
  showLagerLabel?: boolean;
  showVeryLagerLabel?: boolean;
  /**
   * When `false` it hides the right button whatever else is set; when true it still needs one of
   * the switches below to show anything.
   */
  showRightIcon?: boolean;
  showLogoutIcon?: boolean;
  showShareIcon?: boolean;
  showRightTxtButton?: boolean;
  rightBtnTxt?: string;
  /**
   * Replaces both the green and the grey, so such a text keeps its colour while a check disables
   * the button.
   */
  rightTextColor?: ColorValue;
  showCartIcon?: boolean;
  showOptionIcon?: boolean;
  showToviIconOnRight?: boolean;
  onPressHeaderRight?: () => void;
}

interface CheckState {
  /** The profile form's data wait for the server's check. */
  check_data_on_blur: boolean;
}

function HeaderLeft({
  isShowLeftBtn = true,
  isShowMenuIcon = true,
  isShowTxtBtn,
  leftBtnTxt,
  onPressHeaderLeft,
}: HeaderProps) {
  // Leaves the column itself in place, so the centre doesn't move when the button is gone.
  if (!isShowLeftBtn) return null;
  // Chosen in the same order as the content below, so that a screen reader names what is drawn.
  const name = isShowTxtBtn ? leftBtnTxt : isShowMenuIcon ? 'Menu' : 'Back';
  return (
    <WTouchable
      padding={Utils.scaleSize(15)}
      onPress={() => onPressHeaderLeft?.()}
      accessibilityLabel={name}
    >
      {isShowTxtBtn ? (
        <WText type="label" color={Colors.green}>
          {leftBtnTxt}
        </WText>
      ) : isShowMenuIcon ? (
        Images.MenuIcon
      ) : (
        Images.BackIcon
      )}
    </WTouchable>
  );
}

/** Long titles stand on one line too, so they are smaller. */
const titleSize = (title: string) => textSize(clamp(345 / title.length, 10, 14));

/**
 * The size is 345 divided by the title's length, kept from 10 to 14: 30 letters give 11.5, up to
 * 24 stay at 14, and from 35 on it is 10. An empty title is never measured, which would divide by
 * zero. The search field can stand beside the logo as well as the title.
 */
function HeaderCentre({
  logoWithTovi = true,
  showToviIcon = true,
  HeaderTitle,
  searchBarEnable,
  onChangeText,
}: HeaderProps) {
  return (
    <>
      {logoWithTovi ? (
        Images.LogoWithToviWhiteIcon
      ) : (
        <>
          {showToviIcon && Images.LogoIcon}
          {!!HeaderTitle && (
            <WText
              accessibilityRole="header"
              type="name"
              maxFontSizeMultiplier={1}
              fontSize={titleSize(HeaderTitle)}
              color={Colors.white}
              style={styles.title}
            >
              {HeaderTitle}
            </WText>
          )}
        </>
      )}
      {searchBarEnable && (
        <WRow dial={4} style={styles.search}>
          {Images.SearchGrayIcon}
          <TextInput
            accessibilityLabel={SEARCH}
            placeholder={SEARCH}
            placeholderTextColor={Colors.gray}
            onChangeText={onChangeText}
            style={styles.searchText}
          />
        </WRow>
      )}
    </>
  );
}

function HeaderRight(props: HeaderProps & CheckState) {
  const { showRightIcon = true, showLogoutIcon, showShareIcon, check_data_on_blur } = props;
  if (!showRightIcon) return null;
  const press = () => props.onPressHeaderRight?.();
  // These two come first and win over all the switches further down. A running check doesn't
  // disable them.
  if (showLogoutIcon || showShareIcon) {
    return (
      <WTouchable
        padding={Utils.scaleSize(10)}
        onPress={press}
        accessibilityLabel={showLogoutIcon ? 'Log out' : 'Share'}
      >
        {showLogoutIcon ? Images.LogoutWhite : Images.ShareWhiteIcon}
      </WTouchable>
    );
  }

  const { showRightTxtButton, rightBtnTxt, showCartIcon, showOptionIcon, showToviIconOnRight } =
    props;
  // Without this an empty button could still be pressed.
  if (!showRightTxtButton && !showCartIcon && !showOptionIcon && !showToviIconOnRight) return null;
  const textColor = check_data_on_blur ? Colors.gray : Colors.green;
  // Text, cart, options and Tovi icon share one button and one callback. The text takes the cart's
  // place, while the other two can join either. The name for screen readers is that of the first
  // one set.
  return (
    <WTouchable
      padding={Utils.scaleSize(5)}
      onPress={press}
      disabled={check_data_on_blur}
      accessibilityLabel={
        showRightTxtButton
          ? rightBtnTxt
          : showCartIcon
            ? 'Cart'
            : showOptionIcon
              ? 'Options'
              : 'Tovi'
      }
      style={styles.combined}
    >
      {showRightTxtButton ? (
        <WText type="label" color={props.rightTextColor ?? textColor}>
          {rightBtnTxt}
        </WText>
      ) : (
        showCartIcon && Images.CartIcon
      )}
      {showOptionIcon && Images.OptionIcon}
      {showToviIconOnRight && Images.ToviWhiteGreenIcon}
    </WTouchable>
  );
}

/**
 * Shares of the row's width. By default they are 1, 2 and 1, so the centre has half;
 * `showVeryLagerLabel` alone makes them 0.6, 5 and 0.4, five sixths. With a search field the right
 * column is left out, so 1 and 6 give the centre six sevenths.
 */
function weights({ searchBarEnable, showLagerLabel, showVeryLagerLabel }: HeaderProps) {
  const centre = searchBarEnable || showLagerLabel ? 6 : showVeryLagerLabel ? 5 : 2;
  return showVeryLagerLabel ? { left: 0.6, centre, right: 0.4 } : { left: 1, centre, right: 1 };
}

function AppBar(props: HeaderProps & CheckState) {
  const { left, centre, right } = weights(props);
  return (
    <WRow flex dial={4}>
      <WRow flex={left} dial={4} style={styles.left}>
        <HeaderLeft {...props} />
      </WRow>
      <WRow flex={centre} dial={5}>
        <HeaderCentre {...props} />
      </WRow>
      {!props.searchBarEnable && (
        <WRow flex={right} dial={6} style={styles.right}>
          <HeaderRight {...props} />
        </WRow>
      )}
    </WRow>
  );
}

const SEARCH = 'Search Shops/Users/Videos';

/**
 * `flexShrink` lets a title give way within its column, and the search field stays between 35 and
 * 40 high before scaling.
 */
const styles = StyleSheet.create({
  // A heavier centre must not push the title into the button.
  left: { minWidth: Utils.scaleSize(44) },
  title: { flexShrink: 1, marginLeft: Utils.scaleSize(5) },
  search: {
    flex: 1,
    minHeight: Utils.scaleSize(35),
    maxHeight: Utils.scaleSize(40),
    marginRight: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(10),
    borderRadius: Utils.scaleSize(20),
    backgroundColor: Colors.white,
  },
  searchText: {
    ...TextStyles.body,
    flex: 1,
    marginLeft: Utils.scaleSize(5),
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  right: { marginRight: Utils.scaleSize(5) },
  combined: { flexDirection: 'row', alignItems: 'center' },
});

function mapStateToProps(state: RootState): CheckState {
  const check = checkDataSlice.read(state);
  // Either flag is enough, so the button comes back only when both are off.
  return {
    check_data_on_blur:
      check[AppConstants.CHECK_DATA_ON_BLUR] || check[AppConstants.CHECK_DATA_REQUEST_LOADING],
  };
}

/**
 * The empty object keeps `connect` from passing `dispatch` on, as the bar changes nothing in the
 * store.
 */
export const Header = connect(mapStateToProps, {})(AppBar);
