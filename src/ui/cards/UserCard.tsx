/*
 * Draws the head of a profile page: a round photo on the left, and the name, the user name and a
 * row of actions on the right. It serves both people and shops, and `Actions` picks one of three
 * sets of buttons from the flags. `PersonActions` is for people, `SellerActions` for a shop's own
 * seller, and `VisitorActions` for others who look at a shop. The card keeps no state; the parent
 * sets the flags and handles the presses.
 */
import type { ComponentType } from 'react';
import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, Strings, textSize } from '@/ui/assets';
import { circle, WRow, WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

import { Photo } from './Photo';
import type { FollowButtonProps } from './UserRows';

/**
 * Which props matter depends on the set of actions that is shown; the others are ignored. The
 * inherited ones describe following and are handed on to `FollowListBtn`.
 */
interface UserCardProps extends FollowButtonProps {
  /**
   * Matters only for a person's profile. Left out, it counts as true, so the card of another user
   * must pass false to get the follow button.
   */
  isMyProfile?: boolean;
  name?: string;
  userName?: string;
  userImgUrl?: string;
  /**
   * Comes last in the photo's styles and so overrides the size, border and ground set here.
   */
  imageStyle?: StyleProp<ImageStyle>;
  /**
   * For a person's own profile; a shop's edit button calls `onEditPress` instead.
   */
  onEdit?: () => void;
  /** Leads to the deletion of the account. */
  navigation?: { navigate: (route: string) => void };
  /** Stands on the card of another user. */
  FollowListBtn?: ComponentType<FollowButtonProps>;
  /** Shows a shop: its seller can edit it, visitors can write to it and call it. */
  isSellerProfileOn?: boolean;
  /**
   * Either this or `isMyStoreProfile` is enough to make the user the shop's owner. Both are
   * ignored while `isSellerProfileOn` is unset.
   */
  fromSellerZone?: boolean;
  isMyStoreProfile?: boolean;
  onEditPress?: () => void;
  /**
   * Blocks the edit button of a shop only, not that of a person.
   */
  editDisabled?: boolean;
  onPressWhatsApp?: () => void;
  onCallStore?: () => void;
  /**
   * Only the exact value "audio" shows the phone; any other value, or none, shows the video icon.
   */
  callType?: string;
  /** The shop takes calls now. */
  callingStatus?: boolean;
  /**
   * Swaps the call icon for a spinner and marks the button as busy. It doesn't disable the button,
   * which depends on `callingStatus` alone.
   */
  loading?: boolean;
}

/**
 * The multiplier of 1 stops the phone's text size setting from enlarging these words, because the
 * buttons around them have fixed heights and would cut them off.
 */
const buttonText = {
  type: 'name',
  fontSize: textSize(10),
  maxFontSizeMultiplier: 1,
  color: Colors.white,
} as const;

/**
 * Shared by the edit buttons of a person and of a shop, so both look alike. The capitals are made
 * here, since the stored wording is "Edit".
 */
const EditLabel = () => (
  <WRow dial={5} style={styles.label}>
    {Images.EditWhiteIcon}
    <WText {...buttonText}>{Strings.edit.toUpperCase()}</WText>
  </WRow>
);

/**
 * On the user's own profile it offers editing and the way to account deletion, which is a route
 * that must be known to the `navigation` passed in. On another's profile it renders the given
 * follow button, or an empty row when there is none.
 */
const PersonActions = ({ isMyProfile = true, FollowListBtn, ...props }: UserCardProps) => (
  <WRow spaceBetween style={styles.personActions}>
    {isMyProfile ? (
      <>
        <WTouchable
          dial={5}
          onPress={() => props.onEdit?.()}
          style={[styles.half, { backgroundColor: Colors.buyerAppPrimary }]}
        >
          <EditLabel />
        </WTouchable>
        <WTouchable
          dial={5}
          onPress={() => props.navigation?.navigate('AccountDelete')}
          style={[styles.half, { backgroundColor: Colors.red }]}
        >
          <WText {...buttonText} letterSpacing={-0.3}>
            {'Account Delete >>'}
          </WText>
        </WTouchable>
      </>
    ) : (
      FollowListBtn && (
        <FollowListBtn
          fromProfile
          followStatus={props.followStatus}
          otherUserId={props.otherUserId}
        />
      )
    )}
  </WRow>
);

/**
 * A single edit button, the only action that a seller gets on the shop's own card.
 */
const SellerActions = ({ onEditPress, editDisabled }: UserCardProps) => (
  <WTouchable
    dial={5}
    onPress={() => onEditPress?.()}
    disabled={editDisabled}
    style={styles.editShop}
  >
    <EditLabel />
  </WTouchable>
);

/**
 * Offers a message and a call. The call button is grey and can't be pressed until `callingStatus`
 * is set; then red is laid over the grey, so its colour and its state change together.
 */
function VisitorActions(props: UserCardProps) {
  const { callType, callingStatus, loading } = props;
  const mark = callType === 'audio' ? Images.PhoneWhite : Images.VidCallIcon;
  return (
    <WRow dial={6} style={styles.visitorActions}>
      <WTouchable dial={5} onPress={() => props.onPressWhatsApp?.()}>
        {Images.WhatsAppOtherIcon}
        <WText type="tag" fontSize={textSize(10)} color={Colors.darkGreen}>
          WhatsApp
        </WText>
      </WTouchable>
      <WTouchable
        dial={5}
        onPress={() => props.onCallStore?.()}
        disabled={!callingStatus}
        accessibilityLabel="Call the shop"
        aria-busy={loading}
        style={[styles.call, callingStatus && { backgroundColor: Colors.red }]}
      >
        <WRow dial={5} style={styles.label}>
          <WText {...buttonText}>{Strings.go}</WText>
          {loading ? <WSpinner /> : mark}
        </WRow>
      </WTouchable>
    </WRow>
  );
}

/**
 * A person's profile is settled first, so the owner flags can't turn it into a shop. With
 * `isSellerProfileOn` and `isMyStoreProfile` set, the seller's button shows; with
 * `isSellerProfileOn` alone, the visitor's buttons do.
 */
function Actions(props: UserCardProps) {
  if (!props.isSellerProfileOn) return <PersonActions {...props} />;
  const isOwner = props.fromSellerZone || props.isMyStoreProfile;
  return isOwner ? <SellerActions {...props} /> : <VisitorActions {...props} />;
}

/** The head of a profile page. */
export const UserCard = (props: UserCardProps) => (
  <WRow style={styles.card}>
    <WView dial={5} style={styles.left}>
      <Photo uri={props.userImgUrl} style={[styles.photo, props.imageStyle]} />
    </WView>
    <WView dial={4} style={styles.right}>
      <WText type="name" accessibilityRole="header" color={Colors.primary}>
        {props.name}
      </WText>
      <WText type="label" fontSize={textSize(12)} color={Colors.primary}>
        {props.userName}
      </WText>
      <Actions {...props} />
    </WView>
  </WRow>
);

/**
 * The columns of 35% and 65% fill the card. Two halves of 47% leave 6% of the row as the gap
 * between the buttons, made by `spaceBetween`, so widening them eats into it. The call button may
 * grow with `flex: 1` but stops at its scaled maximum of 70.
 */
const styles = StyleSheet.create({
  card: { width: '100%', paddingVertical: Utils.scaleSize(10) },
  left: { width: '35%' },
  right: { width: '65%', paddingRight: Utils.scaleSize(12) },
  photo: {
    ...circle(80),
    borderWidth: 1,
    borderColor: Colors.white,
    backgroundColor: Colors.lightWhite,
  },
  label: { gap: Utils.scaleSize(5) },
  personActions: { width: '100%', marginTop: Utils.scaleSize(15) },
  half: { width: '47%', height: Utils.scaleSize(30), borderRadius: Utils.scaleSize(5) },
  editShop: {
    width: '100%',
    maxWidth: Utils.scaleSize(70),
    height: Utils.scaleSize(40),
    marginTop: Utils.scaleSize(8),
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.purpleButton,
  },
  visitorActions: { width: '100%', marginTop: Utils.scaleSize(8), gap: Utils.scaleSize(16) },
  call: {
    flex: 1,
    maxWidth: Utils.scaleSize(70),
    height: Utils.scaleSize(36),
    borderRadius: Utils.scaleSize(18),
    backgroundColor: Colors.orderExpiredGrayColor,
  },
});
