/** What stands above every screen, loaded together after the start. */
export { CallContainer } from './CallContainer';
export { CallNotRespondingModal } from './CallNotRespondingModal';
export { EventInfo } from './events/EventInfo';
export { RingingCall } from './ring/RingingCall';
