import { LivePicture } from '@/platform/broadcast';
import { useCallAbove } from '@/state/useCallAbove';

/** The camera of a live event, as its host sends it. */
export function HostPicture({ address, host }: { address: string; host: string }) {
  const isCovered = useCallAbove();
  return isCovered ? null : <LivePicture address={address} label={`Live picture of ${host}`} />;
}
