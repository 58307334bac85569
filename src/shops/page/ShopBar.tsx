/*
 * Fills the header strip of a shop's page: the left press opens the menu for the owner and goes
 * back for others, while the right side offers editing, sharing or nothing.
 */
import type { StoreRecord } from '@/state/records/shops';
import { HeaderStrip } from '@/ui/pages';

interface ShopBarProps {
  shop: StoreRecord;
  isOwner: boolean;
  isGuest: boolean;
  onBack: () => void;
  onMenu: () => void;
  onEdit: () => void;
  onShare: () => void;
}

const isListed = ({ role, customerListedSeller }: StoreRecord) =>
  role === 'semivendor' && Boolean(customerListedSeller);

/** The app bar of a shop's page. Buyers can correct the shops that buyers listed. */
export function ShopBar({ shop, isOwner, isGuest, ...props }: ShopBarProps) {
  // Editing comes first because the strip has one right-hand press: a listed shop shows EDIT even
  // to a visitor who is not its owner, and sharing is left to signed-in visitors of a 'vendor'
  // shop.
  const isEdited = isOwner || isListed(shop);
  const isShared = !isEdited && !isGuest && shop.role === 'vendor';
  return (
    <HeaderStrip
      logoWithTovi={false}
      showLagerLabel
      HeaderTitle={shop.storeName?.toUpperCase()}
      isShowMenuIcon={isOwner}
      onPressHeaderLeft={isOwner ? props.onMenu : props.onBack}
      showRightIcon={isEdited || isShared}
      showShareIcon={isShared}
      showRightTxtButton={isEdited}
      rightBtnTxt="EDIT"
      onPressHeaderRight={isEdited ? props.onEdit : props.onShare}
    />
  );
}
