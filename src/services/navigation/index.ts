export { backToShop } from './backToShop';
export { closePage } from './closePage';
export { onceInView, whileFocused } from './focus';
export { firstPage, loadFirst, loadRest } from './firstPage';
export { leaveForHome } from './leaveForHome';
export type { PageName } from './pages';
export type { Destination, RouteName, RouteParams, ScreenProps } from './routes';
export {
  isReadyRef,
  isWorkOpen,
  navigate,
  navigationRef,
  onceClosed,
  onNavigate,
  onNavigateScreen,
  push,
} from './service';
