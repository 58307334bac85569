import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

export function isWebAddress(address: string): boolean {
  try {
    return /^https?:$/.test(new URL(address).protocol);
  } catch {
    return false;
  }
}

/** Browsers leave a frame blank, without a word, whose page refuses to stand in another's. */
export const mayStayBlank = (address: string): boolean =>
  Platform.OS === 'web' &&
  isWebAddress(address) &&
  new URL(address).origin !== window.location.origin;

/** Whether the page may load. An address that may not is reported as a failed load. */
export function useWebAddress(address: string, onError?: () => void): boolean {
  const isAllowed = isWebAddress(address);
  const refuse = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (!isAllowed) refuse();
  }, [address, isAllowed]);
  return isAllowed;
}
