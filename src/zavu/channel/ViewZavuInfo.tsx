import { Component } from 'react';
import { AppState, type AppStateStatus, type NativeEventSubscription } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import type { FetchEventPayload, ZavuComment } from '@/model/records/events';
import { signedIn } from '@/state/signedIn';
import { updateEventUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';

import { getUsersCoinsBalance, updateZavuComments } from '../EngagementActions';
import { countersOf, getEventById } from '../EventActions';
import { gifts, type GiftKind } from '../gifts/gifts';
import { watchEvents } from './eventChannel';

const BLOCKED_MS = 3000;

const connector = connect((state: RootState) => ({ accountId: signedIn(state)._id ?? '' }), {
  getEventById,
  getUsersCoinsBalance,
  updateEventUIConstraints,
  updateZavuComments,
});

interface ViewZavuInfoProps extends ConnectedProps<typeof connector> {
  /** The `_id` of the event on screen. */
  id: string;
  /** A gift has come. */
  onEvent: (kind: GiftKind, name: string) => void;
  handleAlert: (isVisible: boolean, title: string, text: string) => void;
  /** Leaves the screen of an event that is over. */
  closeModal?: () => void;
  handleRedFlag?: (isVisible: boolean, text: string, isRedFlag: boolean) => void;
  /** Something may have been missed. */
  onReturn?: () => void;
}

/** Keeps the event on screen in step with what the servers tell of it. It draws nothing. */
class EventChannel extends Component<ViewZavuInfoProps> {
  private disconnect?: () => void;
  private appState?: NativeEventSubscription;
  private closeTimer?: ReturnType<typeof setTimeout>;

  override componentDidMount() {
    this.init();
    this.appState = AppState.addEventListener('change', this._handleAppStateChange);
  }

  override componentWillUnmount() {
    this.disconnect?.();
    this.appState?.remove();
    clearTimeout(this.closeTimer);
  }

  init = () => {
    this.disconnect?.();
    this.disconnect = watchEvents(this.initSocketData, this.onConnect, this.onReturn);
  };

  /** Phones cut the connections of an app that is away, and may tell it late. */
  _handleAppStateChange = (state: AppStateStatus) => {
    if (state !== 'active') return;
    this.init();
    this.onReturn();
  };

  /** Viewers may have come and gone before, this one among them. */
  onConnect = () => void this.props.getEventById(this.props.id);

  onReturn = () => this.props.onReturn?.();

  /** Everybody gets the messages about all events. */
  initSocketData = ({ event = {}, actionType, data, userInfo }: FetchEventPayload) => {
    const { id, accountId, closeModal } = this.props;
    const comment = data as ZavuComment | undefined;
    if ((event._id || comment?.eventId?._id || '') !== id) return;

    switch (actionType) {
      case 'add-comment':
        if (comment?._id) this.props.updateZavuComments(comment);
        break;
      case 'end-event':
        closeModal?.();
        break;
      case 'insufficient-coins':
        if ((data as { userId?: string } | undefined)?.userId === accountId) this.refuseGift();
        break;
      case 'event-blocked':
        this.props.handleRedFlag?.(true, 'YOUR EVENT IS NOW BLOCKED', true);
        clearTimeout(this.closeTimer);
        this.closeTimer = setTimeout(() => this.props.closeModal?.(), BLOCKED_MS);
        break;
      default:
        // Its marks, `liked` and `flaged`, are those of whoever caused it.
        this.props.updateEventUIConstraints(countersOf(event));
        this.handleEvent(actionType, userInfo?.name ?? '');
    }
  };

  refuseGift() {
    void this.props.getUsersCoinsBalance();
    this.props.handleAlert(
      true,
      'Insufficient Coin Balance',
      'You have insufficient balance to send this gift.',
    );
  }

  handleEvent(actionType: FetchEventPayload['actionType'], name: string) {
    const gift = gifts.find(({ activity }) => activity === actionType);
    if (gift) this.props.onEvent(gift.kind, name);
  }

  override render() {
    return null;
  }
}

export const ViewZavuInfo = connector(EventChannel);
