import type { Ref } from 'react';

import { DirectPublisher } from './DirectPublisher';
import { RtmpPublisher } from './RtmpPublisher';
import type { PublisherOperations, PublisherProps } from './types';

/** Streaming servers take no other way; whoever has another address takes connections. */
export const isRtmp = (address: string): boolean => /^rtmps?:/i.test(address);

/** Shows the host himself, and sends his picture and voice to the viewers once it is started. */
export function CameraPublisher({
  ref,
  ...props
}: PublisherProps & { ref?: Ref<PublisherOperations> }) {
  return isRtmp(props.address) ? (
    <RtmpPublisher ref={ref as Ref<RtmpPublisher>} {...props} />
  ) : (
    <DirectPublisher ref={ref as Ref<DirectPublisher>} {...props} />
  );
}
