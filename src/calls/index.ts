export { CallContainer } from './CallContainer';
export { CallNotRespondingModal } from './CallNotRespondingModal';
export { ChooseRepModal } from './chooser/ChooseRepModal';
export { EventInfo } from './events/EventInfo';
export { CallAudio } from './outgoing/CallAudio';
export { OutgoingCallScreen } from './outgoing/OutgoingCallScreen';
export { CallScreen } from './roomTests/CallScreen';
