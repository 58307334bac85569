/*
 * Puts the settlement page together: date and search filters, tiles with sums, the paged list and
 * two dialogs about a chosen row. Filters, rows and the order that was read live in the slice,
 * while the open dialog and its row are local state. A filter is written to the slice first and
 * `init` then loads with it. Pressing an order stores its version, opens the dialog and reads the
 * order; pressing an amount needs no request, as the row already has the figures.
 */
import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';
import { Component } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ONDCSettlement } from '@/model/records/ondcOrders';
import { settlementSlice, updateSettlementONDCUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { ListComponent } from '@/ui/cards';
import { PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';

import { OrderFilters } from '../OrderFilters';
import { AmountDialog } from './AmountDialog';
import { SettledOrder } from './SettledOrder';
import {
  getSingleOrderDetailsSettlement,
  settlementFilters,
  settlements,
} from './SettlementActions';
import { SettlementRow } from './SettlementRow';
import { SettlementTiles, type StatusFilter } from './SettlementTiles';

const connector = connect(
  (state: RootState) => {
    const { isLoading, rows } = settlements.view(state);
    const fields = settlementSlice.read(state);
    const totals = fields[AppConstants.SETTLEMENT_ONDC_PAYMENTS_COUNT];
    // Before the first page the sums are an empty object, which would show as amounts. They are
    // passed on as `undefined` until a page has been loaded or sums are there, and the tiles then
    // show a dash.
    const hasTotals =
      fields[AppConstants.SETTLEMENT_ONDC_PAGE_NUMBER] > 0 || !isEmptyObject(totals);
    return {
      ...settlementFilters.read(state),
      totals: hasTotals ? totals : undefined,
      isReloading: isLoading && rows.length > 0,
    };
  },
  {
    changeFilters: settlementFilters.write,
    clearSettlements: settlements.clear,
    getSingleOrderDetailsSettlement,
    loadSettlements: settlements.load,
    updateSettlementONDCUIConstraints,
  },
);

interface State {
  dialog?: 'order' | 'amount' | undefined;
  /** The row that a dialog is about, also while it fades out. */
  chosen: ONDCSettlement;
}

/** What the network owes a seller, in sums and for each order. */
class SettlementONDCView extends Component<ConnectedProps<typeof connector>, State> {
  /**
   * `AmountDialog` is rendered from the start and works on a row at once, so `chosen` can't be
   * left undefined.
   */
  override state: State = { chosen: { _id: '' } };

  init = () => void this.props.loadSettlements();

  onPressStatus = (status: StatusFilter) => {
    // Pressing the tile that is already chosen would otherwise empty the list and load the same
    // rows again.
    if (status === this.props.status) return;
    // The old rows go first, so that they don't stand under the newly chosen tile. The load comes
    // last because its query takes the status from the store.
    this.props.clearSettlements();
    this.props.changeFilters({ status });
    this.init();
  };

  /**
   * Takes the id from the state, so that the dialog's retry reads the same order without passing
   * anything.
   */
  readOrder = () => void this.props.getSingleOrderDetailsSettlement(this.state.chosen._id);

  onPressData = (chosen: ONDCSettlement) => {
    // The version goes into the slice before the read, which looks there to choose the endpoint.
    this.props.updateSettlementONDCUIConstraints({
      [AppConstants.SETTLEMENT_ONDC_ORDER_VERSION]: chosen.context?.core_version ?? '',
    });
    // The read waits for the callback of `setState`. Called right after it, `readOrder` could
    // still find the previous row in the state and ask for the wrong order.
    this.setState({ dialog: 'order', chosen }, this.readOrder);
  };

  onPressAmount = (chosen: ONDCSettlement) => this.setState({ dialog: 'amount', chosen });

  closeDialog = () => this.setState({ dialog: undefined });

  renderHead() {
    const { search, start, end, status, totals, changeFilters } = this.props;
    return (
      <>
        <OrderFilters
          filters={{ search, start, end }}
          onChange={changeFilters}
          onLoad={this.init}
          isLoading={this.props.isReloading}
        />
        <SettlementTiles totals={totals} chosen={status} onPress={this.onPressStatus} />
      </>
    );
  }

  /**
   * The handlers are fields of the class and keep their identity, so the memoized rows whose item
   * hasn't changed are not rendered again.
   */
  renderRow = ({ item }: ListRenderItemInfo<ONDCSettlement>) => (
    <SettlementRow row={item} onPressOrder={this.onPressData} onPressAmount={this.onPressAmount} />
  );

  override render() {
    const { dialog, chosen } = this.state;
    // The first load hangs on `onFocus` too, as nothing is loaded on mounting; coming back to the
    // page loads again.
    return (
      <Page title="ONDC SETTLEMENT" hasMenu onFocus={this.init}>
        <PagedList
          source={settlements}
          renderItem={this.renderRow}
          ListHeaderComponent={this.renderHead()}
          empty={<ListComponent label="No Payment Yet!" />}
        />
        <SettledOrder
          visible={dialog === 'order'}
          onRetry={this.readOrder}
          onClose={this.closeDialog}
        />
        <AmountDialog visible={dialog === 'amount'} row={chosen} onClose={this.closeDialog} />
      </Page>
    );
  }
}

export const SettlementONDC = connector(SettlementONDCView);
