/*
 * Draws one saved address as a card, in one of two layouts that share their edit and delete
 * buttons. `AddressList` takes the order layout when `showNewList` is set outside a call, and the
 * banded one otherwise. Nothing is kept here: marks, texts and loading flags come in as props, and
 * presses go out through the callbacks.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, Strings } from '@/ui/assets';
import { WRow, WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

/**
 * The order within a pair matters: the first icon is for an unmarked address, the second for a
 * marked one, as `BandCard` picks with `Number(isMarked)`.
 */
const icons = {
  home: [Images.HomeGrayBigIcon, Images.HomePurpleIcon],
  work: [Images.WorkGrayBigIcon, Images.WorkPurpleIcon],
  other: [Images.MapPinGrayBigIcon, Images.MapPinPurpleIcon],
} as const;

export type AddressType = keyof typeof icons;

interface CardButtonsProps {
  title: string;
  hideBtns?: boolean;
  addres_search_loading?: boolean;
  shop_addres_search_loading?: boolean;
  onEditPress?: () => void;
  /** Without it, the address can't be deleted here. */
  onDeletePress?: () => void;
}

interface AddressListProps extends CardButtonsProps {
  addressType: AddressType;
  name: string;
  number: string;
  titleDetails: string;
  otherDetails: string;
  /** It is the default address. */
  flag: boolean;
  /** It is the address of the call. */
  videoFlag: boolean;
  isVideoCall?: boolean;
  showNewList?: boolean;
  /** Makes it the default. */
  onPress: () => void;
  /** Chooses it. */
  onPressFromVideo: () => void;
}

/** They lie over the card, not in it, so that screen readers reach them. */
function CardButtons(props: CardButtonsProps) {
  if (props.hideBtns) return null;
  // Either search puts the spinner in place of the pencil, so no edit can be started from this
  // card meanwhile. Deleting stays possible.
  const isSearching = props.addres_search_loading || props.shop_addres_search_loading;
  return (
    <WRow dial={4} style={styles.buttons}>
      {isSearching ? (
        <WSpinner color={Colors.primary} />
      ) : (
        <WTouchable onPress={props.onEditPress} accessibilityLabel={`Edit ${props.title}`}>
          {Images.Pencil}
        </WTouchable>
      )}
      {props.onDeletePress && (
        <>
          <WView style={styles.divider} />
          <WTouchable onPress={props.onDeletePress} accessibilityLabel={`Delete ${props.title}`}>
            {Images.RemoveIcon}
          </WTouchable>
        </>
      )}
    </WRow>
  );
}

/**
 * In a call the mark shows the address of the call, elsewhere the default one. Icon, colour, link
 * text and press handler must all follow the same choice, or the card would show one thing and do
 * another.
 */
function BandCard({ isVideoCall, ...props }: AddressListProps) {
  const isMarked = isVideoCall ? props.videoFlag : props.flag;
  const color = isMarked ? Colors.primary : Colors.gray;
  // Unmarked text first, marked second, like the icon pairs. A call's chosen address has
  // `videoFlag` true, so index 1 gives `Strings.selected`.
  const links = isVideoCall
    ? [Strings.choose, Strings.selected]
    : [Strings.set_Address, Strings.default_Address];
  // The buttons are a sibling after the touchable: they are drawn on top of it, and pressing one
  // doesn't press the card as well.
  return (
    <>
      <WTouchable
        onPress={isVideoCall ? props.onPressFromVideo : props.onPress}
        selected={isMarked}
      >
        <WRow dial={4} spaceBetween style={styles.band}>
          <WRow dial={4} style={styles.type}>
            {icons[props.addressType][Number(isMarked)]}
            <WText type="name" style={[styles.title, { color }]}>
              {props.title}
            </WText>
          </WRow>
          <WText type="tag" style={[styles.link, { color }]}>
            {links[Number(isMarked)]}
          </WText>
        </WRow>
        <WView style={styles.body}>
          <WText type="name" style={!props.hideBtns && styles.besideButtons}>
            {props.name}
          </WText>
          {!!props.titleDetails && (
            <WText type="body" lines={0} color={Colors.gray}>
              {props.titleDetails}
            </WText>
          )}
          <WText type="body" lines={0} color={Colors.gray}>
            {props.otherDetails}
          </WText>
          <WText type="body" color={Colors.gray}>
            Contact - {props.number}
          </WText>
        </WView>
      </WTouchable>
      <WView style={styles.underBand}>
        <CardButtons {...props} />
      </WView>
    </>
  );
}

/**
 * A press here chooses the address through `onPressFromVideo`, although this layout is used only
 * outside a call, and nothing marks the default address. The two address lines are joined and
 * trimmed, so an empty first line leaves no leading space.
 */
const OrderCard = (props: AddressListProps) => (
  <>
    <WTouchable onPress={props.onPressFromVideo}>
      <WRow style={[styles.body, styles.tinted]}>
        {Images.CustomerAddressOfflineOrderIcon}
        <WView flex style={styles.lines}>
          <WText type="name" style={!props.hideBtns && styles.besideButtons}>
            {props.name}
          </WText>
          <WText type="body" lines={0} color={Colors.gray}>
            {`${props.titleDetails} ${props.otherDetails}`.trim()}
          </WText>
          <WText type="body" lines={2} color={Colors.gray}>
            Mobile No.: {props.number}
          </WText>
        </WView>
      </WRow>
    </WTouchable>
    <CardButtons {...props} />
  </>
);

/** One saved address. */
export const AddressList = (props: AddressListProps) => (
  <WView style={styles.card}>
    {props.showNewList && !props.isVideoCall ? <OrderCard {...props} /> : <BandCard {...props} />}
  </WView>
);

/**
 * Used both for the band's least height and for where `underBand` begins, so that the buttons
 * start below the band. They add their own 12, which puts them at 36 + 12 = 48 before scaling,
 * against 12 in an `OrderCard`.
 */
const BAND = Utils.scaleSize(36);

/**
 * `overflow` clips the coloured band to the card's round corners. `besideButtons` keeps a long
 * name from running beneath the buttons, so it has to grow if they get wider.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: Utils.scaleSize(14),
    marginVertical: Utils.scaleSize(6),
    borderRadius: Utils.scaleSize(8),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    backgroundColor: Colors.white,
  },
  band: {
    minHeight: BAND,
    paddingHorizontal: Utils.scaleSize(12),
    backgroundColor: Colors.lightPurple,
  },
  type: { flexShrink: 1, gap: Utils.scaleSize(8) },
  title: { flexShrink: 1 },
  link: { flexShrink: 0, marginLeft: Utils.scaleSize(10) },
  body: { gap: Utils.scaleSize(3), padding: Utils.scaleSize(12) },
  tinted: { gap: Utils.scaleSize(10), backgroundColor: Colors.lightPurple },
  lines: { gap: Utils.scaleSize(3) },
  besideButtons: { paddingRight: Utils.scaleSize(70) },
  underBand: { position: 'absolute', top: BAND, right: 0 },
  buttons: {
    position: 'absolute',
    top: Utils.scaleSize(12),
    right: Utils.scaleSize(12),
    gap: Utils.scaleSize(12),
  },
  divider: { width: 1, height: Utils.scaleSize(14), backgroundColor: Colors.light_color },
});
