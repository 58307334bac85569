/** What stands above every screen, loaded together after the start. */
export { CallContainer } from './CallContainer';
export { CallNotRespondingModal } from './CallNotRespondingModal';
export { RingingCall } from './ring/RingingCall';
