import type { TouchProps } from './fingerRoom.types';

/** In browsers the page finds the control that a press has missed: see `besideControl`. */
export const useFingerRoom = ({ onLayout }: TouchProps): TouchProps => ({ onLayout });
