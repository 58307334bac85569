export { BaseModal, type BaseModalProps } from './BaseModal';
export { ModalLayer } from './ModalLayer';
export type { ModalLayerProps } from './ModalLayer.types';
export type { Edges } from './placement';
export { WText, type WTextProps } from './WText';
export { WTouchable, type WTouchableProps } from './WTouchable';
export { WRow, WView, type WViewProps } from './WView';
