import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { WSpinner, WView } from '@/ui/widgets';

interface InfoStandProps {
  /** The account's record; empty while it is not known. */
  info: object;
  isLoading: boolean;
  onRetry: () => void;
  children: ReactNode;
}

/** What a page tells of a reward account, above its histories. */
export const InfoStand = ({ info, isLoading, onRetry, children }: InfoStandProps) => (
  <WView style={styles.stand}>
    {isLoading ? (
      <WView dial={5} style={styles.waiting}>
        <WSpinner color={Colors.primary} />
      </WView>
    ) : isEmptyObject(info) ? (
      // No balance of 0 then, nor a form that would replace an account's bank details.
      <Failure what="The balance" onRetry={onRetry} />
    ) : (
      children
    )}
  </WView>
);

const styles = StyleSheet.create({
  stand: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(14) },
  waiting: { minHeight: 96 },
});
