export { CustomDrawer } from './drawer/CustomDrawer';
export { SkipLoginPopup } from './SkipLoginPopup';
export { BuyerTabBarContainer } from './tabs/BuyerTabBarContainer';
export { TabBarContainer } from './tabs/TabBarContainer';
