/*
 * Takes the native publisher's place in browsers: `start` rejects with a text for the host, and no
 * picture is drawn.
 */
import { Component } from 'react';

import type { PublisherOperations, PublisherProps } from './types';

/** Browsers have no way to send there. */
export class RtmpPublisher extends Component<PublisherProps> implements PublisherOperations {
  start = async () => {
    throw new Error('A browser can not send live video here. Please go live from your phone.');
  };

  stop = () => undefined;

  override render() {
    return null;
  }
}
