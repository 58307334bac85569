/*
 * Lists a host's events and leads from a tapped row, or from the quick form, to the broadcast, the
 * edit form or the delete question. A tap keeps the event in selectedEventData and opens the
 * options, whose handlers read it back from the state. Deleting takes a way through the Redux
 * slice: onClickDelete writes a DELETE status, StatusAlert turns it into a question with alertFor,
 * and proceeding runs onTrash. The rows don't pass through this component's state: PagedList takes
 * them from hostEvents.
 */
import { Component } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ZavuEvent } from '@/model/records/events';
import { onceInView, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { updateVendorEventUIConstraints, vendorEventSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomLoader, failureAlert, StatusAlert } from '@/ui/alerts';
import { Colors, Images, Strings } from '@/ui/assets';
import { ListComponent } from '@/ui/cards';
import { Line, PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';
import { circle, MainButton, WTouchable, WView } from '@/ui/widgets';

import { broadcastOf } from '../broadcastOf';
import { step } from '../eventFiles';
import { deleteEvent, getVendorEvents, hostEvents } from '../HostEventActions';
import { AllowLine } from './AllowLine';
import { EventOptions } from './EventOptions';
import { EventRow, EventToDelete } from './EventRow';
import { logHost } from './hostAnalytics';
import { QuickEvent } from './QuickEvent';

const connector = connect((state: RootState) => ({ user: signedIn(state) }), {
  deleteEvent,
  getVendorEvents,
  logHost,
  updateVendorEventUIConstraints,
});

type Props = ConnectedProps<typeof connector> & ScreenProps<'EventList'>;

interface State {
  /**
   * One field serves both overlays, so the options and the quick form can't be open together.
   * Undefined means that neither is.
   */
  open?: 'options' | 'quick' | undefined;
  /**
   * Stays set after the options have closed, since the delete question and onTrash still need it.
   * It is an empty object until the first tap, hence Partial.
   */
  selectedEventData: Partial<ZavuEvent>;
  isDeleting: boolean;
}

/** A host's own events, from where each is started, changed or deleted. */
class EventListView extends Component<Props, State> {
  override state: State = { selectedEventData: {}, isDeleting: false };

  init = () => void this.props.getVendorEvents();

  /**
   * Clears open and nothing else: setState merges, so the chosen event outlives the overlay.
   */
  close = () => this.setState({ open: undefined });

  onPressEvent = (event: ZavuEvent) => {
    this.props.logHost('tap', event);
    // Both change in one update, so the options don't open with the event that was tapped before.
    this.setState({ open: 'options', selectedEventData: event });
  };

  /**
   * The way to the broadcast for a chosen event as well as for one just made in the quick form.
   * The overlay is closed before leaving, so it doesn't stand open when the host comes back to
   * this list.
   */
  goZavu = (event: Partial<ZavuEvent>) => {
    this.props.logHost('goLive', event);
    this.close();
    this.props.navigation.navigate('EventZavu', broadcastOf(event));
  };

  onGoZavu = () => this.goZavu(this.state.selectedEventData);

  /** Nobody is led away who has closed the form meanwhile. */
  onCreated = (event: ZavuEvent) =>
    onceInView(this.props.navigation, () => {
      // The state is read inside the callback on purpose: read outside, it would tell what was
      // open before the wait, not what is open now.
      if (this.state.open === 'quick') this.goZavu(event);
    });

  onAdd = () => {
    const { user, navigation } = this.props;
    this.props.logHost('add');
    // An agent goes to 'CreateEvent', any other role to 'DrawerCreateEvent', with the same
    // parameters.
    navigation.navigate(user.role === 'agent' ? 'CreateEvent' : 'DrawerCreateEvent', {
      id: '',
      headerType: 'create',
    });
  };

  onEdit = () => {
    const event = this.state.selectedEventData;
    this.props.logHost('edit', event);
    this.close();
    this.props.navigation.navigate('CreateEvent', {
      id: event._id,
      headerType: 'edit',
      video_meta_data: event.videoMeta ?? {},
      event,
    });
  };

  onClickDelete = () => {
    this.close();
    // Nothing is deleted here. The status makes the first StatusAlert ask, and its message becomes
    // the title of the question.
    this.props.updateVendorEventUIConstraints({
      [AppConstants.VENDOR_EVENT_REQUEST_STATUS]: {
        status: AppConstants.DELETE,
        message: 'You want to delete this event?',
      },
    });
  };

  /**
   * Runs once the host has proceeded. The event is taken from the state before the wait, and
   * isDeleting shows the loader while deleteEvent is awaited.
   */
  onTrash = async () => {
    const event = this.state.selectedEventData;
    this.props.logHost('delete', event);
    this.setState({ isDeleting: true });
    await this.props.deleteEvent(event._id ?? '');
    this.setState({ isDeleting: false });
  };

  alertFor = (status: SeenStatus) => {
    // One status field carries the question as well as other outcomes, so DELETE is told apart
    // first and anything else is shown by failureAlert.
    if (status.status !== AppConstants.DELETE) return failureAlert(status);
    const event = this.state.selectedEventData;
    return {
      title: status.message,
      component: () => <EventToDelete event={event} />,
      onPressProceed: () => void this.onTrash(),
    };
  };

  renderEventList = ({ item: event }: ListRenderItemInfo<ZavuEvent>) => (
    <EventRow event={event} onPress={() => this.onPressEvent(event)} />
  );

  override render() {
    const { open, selectedEventData, isDeleting } = this.state;
    return (
      <Page
        title="EVENTS"
        onFocus={this.init}
        foot={
          <MainButton label={Strings.go_zavu} onPress={() => this.setState({ open: 'quick' })} />
        }
      >
        {this.props.user.isMasterAgent && <AllowLine />}
        <WView flex>
          <PagedList
            source={hostEvents}
            renderItem={this.renderEventList}
            ItemSeparatorComponent={Line}
            contentContainerStyle={styles.list}
            empty={
              <ListComponent
                label={Strings._no_event_created}
                placeText={Strings._create_zavu_event}
                ButtonText="CREATE EVENT"
                onPress={this.onAdd}
              />
            }
          />
          <WTouchable
            dial={5}
            onPress={this.onAdd}
            accessibilityLabel="Create an event"
            style={styles.add}
          >
            {Images.AddEventIcon}
          </WTouchable>
        </WView>
        <EventOptions
          visible={open === 'options'}
          event={selectedEventData}
          onClose={this.close}
          onGoZavu={this.onGoZavu}
          onEdit={this.onEdit}
          onDelete={this.onClickDelete}
        />
        <QuickEvent visible={open === 'quick'} onClose={this.close} onCreated={this.onCreated} />
        <CustomLoader isShowModalLoader isModalVisible={isDeleting} />
        <StatusAlert
          slice={vendorEventSlice}
          field={AppConstants.VENDOR_EVENT_REQUEST_STATUS}
          alertFor={this.alertFor}
        />
        <StatusAlert slice={vendorEventSlice} field={step.status} />
      </Page>
    );
  }
}

export const EventList = connector(EventListView);

const styles = StyleSheet.create({
  /** The last row can be scrolled clear of the round button. */
  list: { paddingBottom: 80 },
  add: {
    position: 'absolute',
    right: Utils.scaleSize(16),
    bottom: Utils.scaleSize(12),
    ...circle(56),
    backgroundColor: Colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.25)',
  },
});
