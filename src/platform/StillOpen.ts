import { useImperativeHandle, type Ref } from 'react';

/**
 * Holds its ref as long as the component around is open. The `state` and `props` of a closed one keep
 * their last values, so what goes on after a wait looks here.
 */
export function StillOpen({ ref }: { ref: Ref<true> }) {
  useImperativeHandle<true, true>(ref, () => true, []);
  return null;
}
