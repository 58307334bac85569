/*
 * Lists the terms of orders inside ParametersPage, which fetches them and handles loading and
 * failure. Sellers' and buyers' terms lie in two slices, and the route's createdBy picks the one
 * to show.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { addOrderSlice, userPickUpOrderSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { circle, WRow, WText, WView } from '@/ui/widgets';

import { ParametersPage } from './ParametersPage';

const connector = connect((state: RootState) => ({
  sellersTerms: addOrderSlice.read(state)[AppConstants.ADD_ORDER_TERMS_AND_CONDITIONS_DATA],
  buyersTerms:
    userPickUpOrderSlice.read(state)[AppConstants.USER_PICK_UP_ORDER_TERMS_AND_CONDITIONS],
}));

type Props = ConnectedProps<typeof connector> & ScreenProps<'TermsAndConditions'>;

/** The terms of orders, for who makes them: a seller, or a buyer who has something picked up. */
function TermsAndConditionsView({ sellersTerms, buyersTerms, route }: Props) {
  // Without params, or with another createdBy than "buyer", the sellers' terms are shown. The
  // emptiness below is that of the chosen list, so a filled list for the other side does not hide
  // a failure. Each term is its own key, so a list may not repeat one.
  const terms = route.params?.createdBy === 'buyer' ? buyersTerms : sellersTerms;
  return (
    <ParametersPage title="TERMS & CONDITIONS" isEmpty={!terms.length}>
      {terms.map((term) => (
        <WRow key={term} style={styles.term}>
          <WView style={styles.dot} />
          <WText type="body" lines={0} style={styles.text}>
            {term}
          </WText>
        </WRow>
      ))}
    </ParametersPage>
  );
}

export const TermsAndConditions = connector(TermsAndConditionsView);

/**
 * The dot's top margin brings it near the middle of the first text line, so it depends on
 * lineHeight.
 */
const styles = StyleSheet.create({
  term: { gap: Utils.scaleSize(10) },
  dot: { ...circle(6), marginTop: Utils.scaleSize(6), backgroundColor: Colors.primary },
  text: { flex: 1, lineHeight: Utils.scaleSize(20) },
});
