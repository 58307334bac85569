/*
 * Picks the warnings for the confirmation by who delivers and how the buyer pays. Each array item
 * is a warning of its own, either plain text or a fragment with parts in bold red.
 */
import type { ReactNode } from 'react';

import { Colors } from '@/ui/assets';
import { WText } from '@/ui/widgets';

const bold = (text: string) => (
  <WText type="name" lines={0} color={Colors.red}>
    {text}
  </WText>
);

/** What a seller should know before an order goes out. */
export function deliveryWarnings(isByTovi: boolean, isCash: boolean): ReactNode[] {
  // Tested first, so isCash has no effect on an order that the shop delivers itself.
  if (!isByTovi) return ['Kindly arrange for Delivery', 'Upload Proof once delivered'];
  if (!isCash) return ['You cannot undo this operation'];
  return [
    <>
      Buyer has opted for {bold('cash on delivery ')}as a payment mode, kindly make sure to{' '}
      {bold('personally collect the order amount ')}from the buyer.
    </>,
    <>
      The tovi rider will not handle any money transactions, and it&apos;s important to inform the{' '}
      {bold('buyer not to pay the tovi rider.')}
    </>,
  ];
}
