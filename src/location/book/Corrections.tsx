import { isEqual } from 'es-toolkit/predicate/isEqual';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { DeliveryAddress, SavedAddress } from '@/model/records/locations';
import { addressSlice } from '@/state/slices';
import type { RootState } from '@/state/store';

import { asSaved, orderAddress } from './savedAddress';

interface CorrectionsProps {
  /** Where something is to be delivered, as it was chosen from the address book. */
  address: (DeliveryAddress & { _id?: string }) | undefined;
  onCorrect: (address: SavedAddress) => void;
}

const addressBook = (state: RootState) => addressSlice.read(state)[AppConstants.ADDRESS_DATA];

/** Tells what was corrected of an address in use, be it on a page above. It draws nothing. */
export function Corrections({ address, onCorrect }: CorrectionsProps) {
  const book = useSelector(addressBook);
  const compare = useEffectEvent(() => {
    const saved = address && asSaved(book, address);
    if (saved && !isEqual(orderAddress(saved), orderAddress(address))) {
      onCorrect(saved as SavedAddress);
    }
  });
  // Only a new reading: the address itself can come from one that is newer than the book.
  useEffect(() => compare(), [book]);
  return null;
}
