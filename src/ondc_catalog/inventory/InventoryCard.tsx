/*
 * Draws one product of the inventory list: photo, name, status badge, quantity, prices and the
 * controls for stock, editing and deleting. The card changes nothing itself; each press goes to a
 * callback that the list's screen passes in, together with the whole item. What it shows comes
 * from the item, except for the spinner, which asks isChanging whether a save of this product is
 * under way. It is memoised, so the item and the callbacks should keep their identity for as long
 * as nothing about them changes.
 */
import { memo, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import type { ONDCCatalogItem } from '@/model/records/ondcCatalog';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WRow, WSpinner, WSwitch, WText, WTouchable, WView } from '@/ui/widgets';

import { isChanging } from './OndcInventoryActions';

/**
 * Keyed by the item's status. Pending and inactive share an icon, and a status without an entry,
 * such as drafted, gets the drafted icon where the badge is drawn.
 */
const badges: Partial<Record<string, ReactElement>> = {
  active: Images.InventoryActiveStatusIcon,
  pending: Images.InventoryPendingStatusIcon,
  inactive: Images.InventoryPendingStatusIcon,
  rejected: Images.InventoryRejectedStatusIcon,
};

interface InventoryCardProps {
  item: ONDCCatalogItem;
  /**
   * Gets the state the seller wants, not the present one: true asks for the product to be put in
   * stock.
   */
  onSwitch: (isInStock: boolean, item: ONDCCatalogItem) => void;
  /**
   * Runs for the pencil and for the "view variants" link alike, so both lead to the same place.
   */
  onEdit: (item: ONDCCatalogItem) => void;
  /**
   * A press on the bin is just a wish; the screen asks for a confirmation before it deletes.
   */
  onDelete: (item: ONDCCatalogItem) => void;
}

/** A product of the seller, with its stock. */
export const InventoryCard = memo(function InventoryCard(props: InventoryCardProps) {
  const { item, onSwitch, onEdit, onDelete } = props;
  // A missing quantity becomes '', which parseInt turns into NaN. As NaN > 0 is false, the switch
  // is then off; '250' turns it on and '0' off.
  const { productName, availableQuantity = '' } = item;
  // The selector leaves its state argument aside, but it still runs again after store changes, and
  // the card is drawn anew when the answer flips. While it is true the spinner takes the place of
  // the switch, so the stock can't be switched a second time during a save.
  const isSaving = useSelector(() => isChanging(item));

  return (
    <WView style={styles.card}>
      <WRow style={styles.top}>
        <Photo uri={item.productImages?.[0]} style={styles.photo} />
        <WView flex>
          <WRow style={styles.name}>
            <WText type="name" lines={2} style={styles.flexible}>
              {productName}
            </WText>
            {badges[item.status] ?? Images.InventoryDraftedStatusIcon}
          </WRow>
          <WText type="note">EAN: {item.productId}</WText>
          <WRow>
            <WView flex style={styles.facts}>
              <WText type="note">
                {item.weight} {item.weightUnit}
              </WText>
              {item.isVariant && (
                <WTouchable onPress={() => onEdit(item)}>
                  <WText type="tag" color={Colors.primary} style={styles.link}>
                    view variants
                  </WText>
                </WTouchable>
              )}
            </WView>
            <WTouchable
              dial={5}
              onPress={() => onEdit(item)}
              accessibilityLabel={`Edit ${productName}`}
              style={styles.button}
            >
              {Images.EditPensilBlackSmallIcon}
            </WTouchable>
            <WTouchable
              dial={5}
              onPress={() => onDelete(item)}
              accessibilityLabel={`Delete ${productName}`}
              style={styles.button}
            >
              {Images.DeleteBinRedIcon}
            </WTouchable>
          </WRow>
        </WView>
      </WRow>
      <WRow dial={4} style={styles.line}>
        <WText type="label">Stock Status</WText>
        <WView dial={5} style={styles.switch}>
          {isSaving ? (
            <WSpinner color={Colors.primary} />
          ) : (
            <WSwitch
              value={Number.parseInt(String(availableQuantity), 10) > 0}
              onValueChange={(isInStock) => onSwitch(isInStock, item)}
              accessibilityLabel={`${productName} is in stock`}
            />
          )}
        </WView>
        <WText type="body" right color={Colors.gray} style={styles.listPrice}>
          Price: ₹{item.price ?? '–'}
        </WText>
      </WRow>
      <WRow spaceBetween style={styles.numbers}>
        <WText type="note">Available Quantity: {availableQuantity}</WText>
        <WText type="label" color={Colors.primary}>
          Selling Price: ₹{item.discountedPrice ?? '–'}
        </WText>
      </WRow>
    </WView>
  );
});

/**
 * Serves as both width and height, which keeps the photo square on every screen size.
 */
const PHOTO = Utils.scaleSize(76);

const styles = StyleSheet.create({
  card: {
    gap: Utils.scaleSize(6),
    padding: Utils.scaleSize(12),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  top: { gap: Utils.scaleSize(10) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: 10 },
  name: { alignItems: 'flex-start', gap: 6 },
  flexible: { flex: 1 },
  facts: { alignItems: 'flex-start', gap: 3 },
  link: { textDecorationLine: 'underline' },
  button: { width: 40, height: 40 },
  line: { flexWrap: 'wrap', gap: Utils.scaleSize(8) },
  switch: { width: 52, height: 32 },
  listPrice: { flexGrow: 1, textDecorationLine: 'line-through' },
  /** Large ones stand one under the other. */
  numbers: { flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
});
