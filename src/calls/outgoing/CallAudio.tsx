import { useEffect } from 'react';

import { loopSound } from '@/platform/media/loopSound';

import ringBack from '../../../assets/sounds/ring_back.wav';

/** Lets the caller hear, as long as it is there, that the other phone rings. */
export function CallAudio() {
  useEffect(() => loopSound(ringBack), []);
  return null;
}
