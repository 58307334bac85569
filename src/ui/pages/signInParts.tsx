/*
 * Draws the parts of the sign-in pages: a picture with its texts, a button to skip, and the switch
 * between seller and user. None of them keeps state: the role comes in as `isSeller`, and presses
 * go out through the caller's callbacks. The picture's size is worked out once, when the module
 * loads, from the height of the window.
 */
import { useContext } from 'react';
import { Image, StyleSheet, type ColorValue } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Utils } from '@/services/utils';
import { Colors, Images, inkOn, Strings, TextStyles } from '@/ui/assets';
import { WRow, WText, WTouchable, type WTextProps } from '@/ui/widgets';

import type { BackgroundViewProps } from './BackgroundView';

/**
 * A role that is not given counts as the user's.
 */
export const roleColor = (isSeller?: boolean) =>
  isSeller ? Colors.primary : Colors.buyerAppPrimary;

/** The layout leaves no room for the enlarged texts of the system's settings. */
export const FixedText = (props: WTextProps) => (
  <WText allowFontScaling={false} lines={0} {...props} />
);

/**
 * An empty title is left out altogether, while the subtitle keeps its element even without text.
 */
export function Top({ isSignin, isSeller, ...props }: BackgroundViewProps) {
  // The role decides the picture only while signing in; the other step shows the same one to both.
  const rolePicture = isSeller ? Images.SellerLogInImage : Images.EntertainmentImage;
  return (
    <>
      <Image
        source={isSignin ? rolePicture : Images.OtpImage}
        resizeMode="contain"
        style={styles.picture}
      />
      {!!props.Title && (
        <FixedText accessibilityRole="header" style={[styles.title, props.customTitleStyle]}>
          {props.Title}
        </FixedText>
      )}
      <FixedText style={[styles.subTitle, props.customSubTitleStyle]}>{props.SubTitle}</FixedText>
    </>
  );
}

/**
 * Lies over the page in its top right corner and takes no room in the layout. `ground` is the
 * colour behind it, from which the ink is chosen.
 */
export function Skip({ ground, onPress }: { ground: ColorValue; onPress: () => void }) {
  // The context is null outside its provider, and the inset then counts as 0.
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;
  return (
    <WTouchable dial={5} onPress={onPress} style={[styles.skip, { top: top + 4 }]}>
      <FixedText type="name" color={inkOn(ground)}>
        Skip
      </FixedText>
    </WTouchable>
  );
}

interface RoleProps {
  label: string;
  isChosen: boolean;
  color: string;
  onPress?: () => void;
}

/**
 * The chosen role can be pressed too and calls its callback again. The callback gets no event, and
 * may be absent.
 */
const Role = ({ label, isChosen, color, onPress }: RoleProps) => (
  <WTouchable
    flex
    dial={5}
    onPress={() => onPress?.()}
    accessibilityRole="radio"
    checked={isChosen}
    style={[styles.role, isChosen && { backgroundColor: color }]}
  >
    <FixedText style={[styles.roleText, isChosen && { color: Colors.white }]}>{label}</FixedText>
  </WTouchable>
);

/**
 * The two `isChosen` values are opposites, so exactly one role is marked at any time.
 */
export const RoleSwitch = ({ isSeller, asSellerPress, asUserPress }: BackgroundViewProps) => (
  <WRow accessibilityRole="radiogroup" accessibilityLabel="Sign in as" style={styles.roles}>
    <Role
      label={Strings.seller}
      isChosen={!!isSeller}
      color={roleColor(true)}
      onPress={asSellerPress}
    />
    <Role
      label={Strings.user}
      isChosen={!isSeller}
      color={roleColor(false)}
      onPress={asUserPress}
    />
  </WRow>
);

/** How much a short window lacks for the sign-in form. The picture gives way, so nothing scrolls. */
const missing = Math.max(0, Utils.scaleSize(656) - Utils.getHeightInPortraitMode);

/**
 * Where scaling leaves numbers as they are, a window 600 high lacks 56: the picture shrinks from
 * 200 to 144 and its top margin from 60 to 28. From a lack of 110 on, the picture stays at 90.
 */
const styles = StyleSheet.create({
  picture: {
    width: Utils.scaleSize(250),
    height: Math.max(Utils.scaleSize(90), Utils.scaleSize(200) - missing),
    marginTop: Utils.scaleSize(missing ? 28 : 60),
    marginBottom: Utils.scaleSize(24),
  },
  skip: {
    position: 'absolute',
    right: 0,
    minHeight: 44,
    paddingHorizontal: Utils.scaleSize(16),
  },
  title: { ...TextStyles.title, color: Colors.white, textAlign: 'center' },
  subTitle: { ...TextStyles.body, color: Colors.white, textAlign: 'center' },
  roles: {
    overflow: 'hidden',
    width: '70%',
    height: Utils.scaleSize(45),
    marginTop: 27,
    borderRadius: Utils.scaleSizeNew(30),
    backgroundColor: Colors.lightGray,
  },
  role: { borderRadius: Utils.scaleSizeNew(30) },
  roleText: {
    ...TextStyles.name,
    fontSize: Utils.scaleSizeNew(14),
    color: Colors.orderExpiredGrayColor,
  },
});
