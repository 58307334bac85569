/*
 * Draws a name and its value as one text, the value nested inside so that both wrap together as a
 * single paragraph.
 */
import type { ReactNode } from 'react';

import { WText, type WTextProps } from '@/ui/widgets';

interface FactProps extends Pick<WTextProps, 'color'> {
  name: string;
  children?: ReactNode;
}

/** "Order Id: 17" */
export const Fact = ({ name, color, children }: FactProps) => (
  <WText type="body" lines={0} color={color}>
    {name}:{' '}
    <WText type="label" lines={0} color={color}>
      {children}
    </WText>
  </WText>
);
