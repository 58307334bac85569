export { SellerDrawer } from './SellerDrawer';
export { ToviBuddyDrawer } from './ToviBuddyDrawer';
export { UserDrawer } from './UserDrawer';
