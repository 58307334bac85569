import type { ReactNode } from 'react';

import { UnderCall } from '@/services/navigation/useInView';
import { useCallAbove } from '@/state/useCallAbove';

/** What opens in here during a call waits until that is over: it would cover its End button. */
export const BelowCalls = ({ children }: { children: ReactNode }) => (
  <UnderCall value={useCallAbove()}>{children}</UnderCall>
);
