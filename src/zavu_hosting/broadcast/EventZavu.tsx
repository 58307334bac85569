import { delay } from 'es-toolkit/promise/delay';
import { Component, createRef } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ZavuEvent } from '@/model/records/events';
import { keepAwake } from '@/platform/device/keepAwake';
import { showAlert } from '@/platform/dialogs/alerts';
import { watchBackButton } from '@/platform/window/backButton';
import { askBeforeClose } from '@/platform/window/pageClose';
import { checkConnection } from '@/services/checkConnection';
import { closePage, whileFocused, type ScreenProps } from '@/services/navigation';
import { askBeforeTabs, AtWork } from '@/services/navigation/work';
import { repeatOnline } from '@/services/repeatOnline';
import { updateVendorEventUIConstraints } from '@/state/slices';
import { Colors } from '@/ui/assets';
import { Toast, WView } from '@/ui/widgets';
import { ViewZavuInfo } from '@/zavu';
import { getZavuComments, zavuComments } from '@/zavu/EngagementActions';
import { getEventById } from '@/zavu/EventActions';
import { FloatingGifts } from '@/zavu/gifts/FloatingGifts';
import type { GiftKind } from '@/zavu/gifts/gifts';

import {
  endBroadcast,
  endIfMissed,
  perMinuteEventRewrds,
  startBroadcast,
  updateEventHeartBeatStatus,
} from '../BroadcastActions';
import { BroadcastAlerts } from './BroadcastAlerts';
import { BroadcastFoot } from './BroadcastFoot';
import { BroadcastHead } from './BroadcastHead';
import { BroadcastPicture } from './BroadcastPicture';
import type { HostCamera } from './HostCamera';
import { Notice } from './Notice';

const HEARTBEAT_EVERY = 10_000;
const REWARD_EVERY = 60_000;
const POPUP_MS = 3000;
/** "My events" should know of the end, but nobody waits long for that. */
const END_MS = 3000;

const connector = connect(null, {
  clearComments: zavuComments.clear,
  endBroadcast,
  endIfMissed,
  getEventById,
  getZavuComments,
  perMinuteEventRewrds,
  startBroadcast,
  updateEventHeartBeatStatus,
  updateVendorEventUIConstraints,
});

type Props = ConnectedProps<typeof connector> & ScreenProps<'EventZavu'>;

interface State {
  /** On air. */
  isZavu: boolean;
  /** It starts or ends. */
  isLoading: boolean;
  cameraFace: 'front' | 'back';
  isFLashEnabled: boolean;
  refreshZavuSteam: boolean;
  showPopupMessage: boolean;
  isRedFlag: boolean;
  /** As the servers have it; empty when they didn't tell. */
  event?: Partial<ZavuEvent>;
}

/** One live event, as its host runs it. */
class EventZavuScreen extends Component<Props, State> {
  override state: State = {
    isZavu: false,
    isLoading: false,
    cameraFace: 'front',
    isFLashEnabled: false,
    refreshZavuSteam: true,
    showPopupMessage: false,
    isRedFlag: false,
  };

  private readonly camera = createRef<HostCamera>();
  private readonly toast = createRef<Toast>();
  private readonly gifts = createRef<FloatingGifts>();
  private stopFocus?: () => void;
  private stopOnAir?: (() => void) | undefined;
  private isRefreshing = false;
  /** The host has ended it or left. */
  private isOver = false;
  /** Opens the tab for which the host is asked whether to end the event. */
  private leave?: (() => void) | undefined;

  override componentDidMount() {
    this.stopFocus = whileFocused(this.props.navigation, this.onFocus);
    if (this.isRecorded) void this.goLive();
  }

  override componentWillUnmount() {
    this.stopFocus?.();
    this.stopOnAir?.();
    // While it starts, its answer has to tell first.
    if (!this.isOver && !this.state.isLoading) this.endFor(this.state.isZavu);
    this.isOver = true;
  }

  get params() {
    return this.props.route.params ?? {};
  }

  get id() {
    return this.params.id ?? '';
  }

  get isRecorded() {
    return this.params.eventType === 'video';
  }

  get hasCamera() {
    return Boolean(this.params.eventType) && !this.isRecorded;
  }

  onFocus = () => {
    void this.props.getZavuComments(this.id);
    void this.loadEvent();
    const stopBackButton = watchBackButton(() => true);
    return () => {
      stopBackButton();
      this.props.clearComments();
    };
  };

  async loadEvent() {
    const reply = await this.props.getEventById(this.id);
    this.setState(({ event = {} }) => ({ event: reply?.event ?? event }));
  }

  tell(status: string, message: string) {
    this.props.updateVendorEventUIConstraints({
      [AppConstants.VENDOR_ZAVU_EVENT_REQUEST_STATUS]: { status, message },
    });
  }

  onCameraFail = (text: string) => {
    if (!this.isOver) this.tell(AppConstants.ERROR, text);
  };

  /** Only some events have one. */
  startCamera = async () => !this.camera.current || (await this.camera.current.start());

  toggleZavu = () => {
    if (this.state.isZavu) this.askToEnd();
    else void this.goLive();
  };

  goLive = async () => {
    if (this.state.isLoading) return;
    this.setState({ isLoading: true });
    const isLive = await this.start();
    // The host has left meanwhile.
    if (this.isOver) return this.endFor(isLive);
    this.setState({ isLoading: false, isZavu: isLive, showPopupMessage: isLive });
    if (isLive) this.stopOnAir = this.stayOnAir();
    else this.camera.current?.stop();
  };

  /** Viewers are called only when there is something to see. */
  async start(): Promise<boolean> {
    if (!(await checkConnection()) || !(await this.startCamera()) || this.isOver) return false;
    return this.props.startBroadcast(this.id);
  }

  /** An event that runs on another device, or is to come, stays as it is when its host only looks in. */
  endFor(isLive: boolean) {
    const { endBroadcast, endIfMissed } = this.props;
    void (isLive ? endBroadcast : endIfMissed)(this.id);
  }

  /** Goes on until the result is called. */
  stayOnAir() {
    // iPhones go back by a swipe, which would end it unasked.
    this.props.navigation.setOptions({ gestureEnabled: false });
    const popup = setTimeout(() => this.setState({ showPopupMessage: false }), POPUP_MS);
    const stops = [
      keepAwake(),
      askBeforeTabs(this.askToEnd),
      askBeforeClose(),
      repeatOnline(HEARTBEAT_EVERY, () => void this.sendHeartbeat()),
      repeatOnline(REWARD_EVERY, () => void this.props.perMinuteEventRewrds(this.id)),
      () => clearTimeout(popup),
    ];
    return () => stops.forEach((stop) => stop());
  }

  /**
   * Whoever was without a connection has missed that the servers ended the event. A host who is told
   * that it was blocked gets to read it.
   */
  async sendHeartbeat() {
    const reply = await this.props.updateEventHeartBeatStatus(this.id);
    const isEnded = this.hasCamera && reply?.data?.isZavu === false;
    if (isEnded && !this.state.isRedFlag) this.closeModal();
  }

  askToEnd = (leave?: () => void) => {
    this.leave = leave;
    this.tell(AppConstants.CONFIRMATION, 'You want to end the stream?');
  };

  onVideoEnd = () => this.askToEnd();

  onBack = () => {
    if (this.state.isZavu) this.askToEnd();
    else closePage(this.props.navigation);
  };

  /**
   * Runs once: the servers tell of the end as well, also the host who asked for it, and one who has only
   * looked in.
   */
  onClickSure = async (leave?: () => void) => {
    if (this.isOver) return;
    this.isOver = true;
    const { isZavu } = this.state;
    this.stopOnAir?.();
    this.camera.current?.stop();
    this.setState({ isLoading: true });
    if (isZavu) await Promise.race([this.props.endBroadcast(this.id), delay(END_MS)]);
    const { navigation } = this.props;
    if (!leave && navigation.isFocused()) navigation.popTo('DrawerMyEvents', { tab: 1 });
    else closePage(navigation);
    leave?.();
  };

  end = () => void this.onClickSure();

  /** What the servers tell while the event starts is of its last broadcast, unless they block it. */
  closeModal = () => {
    const { isLoading, isRedFlag } = this.state;
    if (!isLoading || isRedFlag) this.end();
  };

  onSure = () => void this.onClickSure(this.leave);

  handleRedFlag = () => this.setState({ isRedFlag: true });

  addHearts = (type: GiftKind, name: string) => this.gifts.current?.addHearts(type, name);

  cameraToggle = () =>
    this.setState(({ cameraFace }) => ({
      cameraFace: cameraFace === 'front' ? 'back' : 'front',
      isFLashEnabled: false,
    }));

  /** While the stream is refreshed, there is no camera to light with. */
  toggleFlash = () =>
    this.setState(({ isFLashEnabled, refreshZavuSteam }) => ({
      isFLashEnabled: refreshZavuSteam && !isFLashEnabled,
    }));

  onNoLight = () => {
    this.setState({ isFLashEnabled: false });
    this.toast.current?.ShowToastFunction('This camera has no light.');
  };

  handleZavuStreamRefresh = () =>
    showAlert({
      title: 'Warning!',
      message: 'Are you sure, you want to reload this stream.',
      buttons: [{ text: 'Continue', onPress: () => void this.refresh() }, { text: 'Cancel' }],
    });

  /** Gives the camera and the connection time to come to rest. */
  async refresh() {
    if (this.isRefreshing) return;
    this.isRefreshing = true;
    this.camera.current?.stop();
    await delay(1000);
    this.setState({ refreshZavuSteam: false, isFLashEnabled: false });
    await delay(2000);
    this.setState({ refreshZavuSteam: true });
    await delay(1000);
    if (!this.isOver) await this.startCamera();
    this.isRefreshing = false;
  }

  override render() {
    const { isZavu, isLoading, cameraFace, isFLashEnabled, event } = this.state;
    const { refreshZavuSteam, showPopupMessage, isRedFlag } = this.state;
    return (
      <WView flex backgroundColor={Colors.black}>
        <BroadcastPicture
          ref={this.camera}
          params={this.params}
          event={event}
          isRefreshing={!refreshZavuSteam}
          cameraFace={cameraFace}
          isLit={isFLashEnabled}
          onNoLight={this.onNoLight}
          onCameraFail={this.onCameraFail}
          onVideoEnd={this.onVideoEnd}
        />
        <KeyboardAvoidingView behavior="padding" style={StyleSheet.absoluteFill}>
          <BroadcastHead
            event={this.params}
            isZavu={isZavu}
            cameraToggle={this.hasCamera ? this.cameraToggle : undefined}
            toggleFlash={this.toggleFlash}
            isLit={isFLashEnabled}
            onBack={this.onBack}
          />
          <BroadcastFoot
            eventId={this.id}
            isZavu={isZavu}
            isLoading={isLoading}
            isRefreshing={!refreshZavuSteam}
            toggleZavu={this.toggleZavu}
            onRefresh={this.handleZavuStreamRefresh}
          />
          <FloatingGifts ref={this.gifts} />
        </KeyboardAvoidingView>
        {showPopupMessage && <Notice text="YOU ARE ZAVU NOW" color={Colors.greenReal} />}
        {!refreshZavuSteam && <Notice text="Please Wait..." color="rgba(0, 0, 0, 0.7)" />}
        <ViewZavuInfo
          id={this.id}
          onEvent={this.addHearts}
          handleAlert={() => undefined}
          closeModal={this.closeModal}
          handleRedFlag={this.handleRedFlag}
        />
        {(isZavu || isLoading) && <AtWork />}
        <Toast ref={this.toast} />
        <BroadcastAlerts isRedFlag={isRedFlag} onSure={this.onSure} onEnd={this.end} />
      </WView>
    );
  }
}

export const EventZavu = connector(EventZavuScreen);
