import { useEffect, useEffectEvent } from 'react';

export function isWebAddress(address: string): boolean {
  try {
    return /^https?:$/.test(new URL(address).protocol);
  } catch {
    return false;
  }
}

/** Whether the page may load. An address that may not is reported as a failed load. */
export function useWebAddress(address: string, onError?: () => void): boolean {
  const isAllowed = isWebAddress(address);
  const refuse = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (!isAllowed) refuse();
  }, [address, isAllowed]);
  return isAllowed;
}
