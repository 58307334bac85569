export { whileFocused } from './focus';
export type { Destination, RouteName, RouteParams, ScreenProps } from './routes';
export { isReadyRef, navigate, navigationRef, onNavigate, onNavigateScreen } from './service';
