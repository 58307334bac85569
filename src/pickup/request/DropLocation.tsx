/*
 * Shows where the parcel goes, with the buttons to set or change that place. The zipcode decides
 * the layout: with one, the address appears above the small buttons, and without one there is a
 * single button to enter an address. No state is held here, so presses go up through the callbacks
 * and the block changes when a new address comes down as a prop.
 */
import { StyleSheet } from 'react-native';

import type { DeliveryAddress } from '@/model/records/locations';
import { Utils } from '@/services/utils';
import { Colors, Images, textSize } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { SideButton, WButton, WRow, WText, WView } from '@/ui/widgets';

import { BlockTitle } from './BlockTitle';

interface DropLocationProps {
  address: DeliveryAddress;
  /** Whether there are others to choose from. */
  hasChoice: boolean;
  /** The saved addresses are not known. */
  hasFailed: boolean;
  onRetry: () => void;
  onEnter: () => void;
  onAdd: () => void;
  onViewAll: () => void;
}

/**
 * Uses styles, which is declared further down. That works because the body runs at render time,
 * after the module has loaded.
 */
const SmallButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <WButton
    label={label}
    onPress={onPress}
    color={Colors.primary}
    fontSize={textSize(11)}
    containerStyle={styles.button}
  />
);

/** Where the parcel goes. */
export function DropLocation({ address, hasChoice, hasFailed, ...props }: DropLocationProps) {
  // An address without a zipcode counts as not chosen, whatever else it holds. The request page
  // applies the same test before it estimates or confirms, so these checks have to change
  // together.
  const isChosen = Boolean(address.zipcode);
  // Failure to load the saved addresses is reported only while none is chosen, because with an
  // address in place the buyer can carry on without the list.
  return (
    <WView style={styles.block}>
      <BlockTitle text="DROP LOCATION" isRequired />
      {hasFailed && !isChosen && <Failure what="Your saved addresses" onRetry={props.onRetry} />}
      {isChosen && (
        <WView>
          <WText type="body" lines={2}>
            {`${address.address_line1 ?? ''} ${address.address_line2 ?? ''}`.trim()}
          </WText>
          <WText type="body">{`Phone.${address.contactPhone ?? ''}`}</WText>
        </WView>
      )}
      {isChosen ? (
        <WRow style={styles.buttons}>
          <SmallButton label="Add New Address" onPress={props.onAdd} />
          {hasChoice && <SmallButton label="View All Addresses" onPress={props.onViewAll} />}
        </WRow>
      ) : (
        <SideButton
          label="Enter Address"
          icon={Images.AddStoreEnterAddressIcon}
          onPress={props.onEnter}
        />
      )}
    </WView>
  );
}

const styles = StyleSheet.create({
  block: { gap: Utils.scaleSize(8) },
  buttons: { gap: Utils.scaleSize(8) },
  button: {
    flex: 1,
    minHeight: 40,
    borderWidth: 1,
    borderColor: Colors.primary,
    borderRadius: 20,
  },
});
