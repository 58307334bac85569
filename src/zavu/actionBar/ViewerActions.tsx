import type { ComponentProps } from 'react';

import { GiftColumn } from './GiftColumn';
import { TopColumn } from './TopColumn';

type ViewerActionsProps = ComponentProps<typeof TopColumn> &
  ComponentProps<typeof GiftColumn> & {
    /** "top" for sharing, the flag and the host's camera; else the gifts. */
    type?: string;
    /** It is the host who looks, and needs nothing of it before going on air. */
    isStreamer?: boolean;
  };

/** The column of buttons over an event's picture. */
export function ViewerActions({ type, isStreamer, ...props }: ViewerActionsProps) {
  if (isStreamer && !props.isZavu) return null;
  return type === 'top' ? <TopColumn {...props} /> : <GiftColumn {...props} />;
}
