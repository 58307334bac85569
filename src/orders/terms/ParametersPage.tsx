/*
 * Gives pages of operator-set data a shared frame: it starts a fetch when it mounts and shows a
 * loader, a failure with a retry, or its children. The wrapping page builds those children from
 * the store and says through isEmpty whether it has anything to show.
 */
import { Component, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { addOrderSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomLoader } from '@/ui/alerts';
import { Failure } from '@/ui/cards';
import { Page } from '@/ui/pages';

import { shippingChargesAndTandCData } from '../OrderParameterActions';

const connector = connect(
  (state: RootState) => ({
    isLoading: addOrderSlice.read(state)[AppConstants.ADD_ORDER_LOADING],
  }),
  { shippingChargesAndTandCData },
);

interface ParametersPageProps extends ConnectedProps<typeof connector> {
  title: string;
  /** Nothing is known from an earlier visit. */
  isEmpty: boolean;
  children: ReactNode;
}

interface State {
  hasFailed: boolean;
}

/** Shows what the operator has set for all orders, read anew each time. */
class ParametersPageView extends Component<ParametersPageProps, State> {
  override state: State = { hasFailed: false };

  override componentDidMount() {
    void this.load();
  }

  load = async () => {
    const isLoaded = await this.props.shippingChargesAndTandCData();
    // Written after a success too, so a retry that works clears the earlier failure.
    this.setState({ hasFailed: !isLoaded });
  };

  renderContent() {
    // Checked first, because hasFailed keeps its old value until a retry has ended.
    if (this.props.isLoading) return <CustomLoader />;
    // With data from an earlier visit, a failed fetch goes unmentioned and the older content stays
    // on screen.
    if (this.state.hasFailed && this.props.isEmpty) {
      return <Failure what="This page" onRetry={() => void this.load()} />;
    }
    return <ScrollView contentContainerStyle={styles.content}>{this.props.children}</ScrollView>;
  }

  override render() {
    return <Page title={this.props.title}>{this.renderContent()}</Page>;
  }
}

export const ParametersPage = connector(ParametersPageView);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(16) },
});
