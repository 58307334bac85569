/*
 * Lays the controls of the viewer over the picture and decides what a press does for guests, for
 * the host and for everybody else. The event comes as route parameters, the rights follow from the
 * account in the store, and popups and the alert are local state. `ViewZavuInfo` brings in what is
 * pushed and calls back: gifts go to `addHearts`, notices to `handleAlert`, and the end of the
 * event to `onClose`. Comments and counters do not pass through here, as the components that show
 * them read the slice themselves.
 */
import { Component, createRef } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { FailureAlert, ReportAlert } from '@/feed/FeedAlerts';
import { ReportModal, reportVideo } from '@/feed/report';
import { AppConstants } from '@/model/constants';
import type { RouteParams, ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { askToSignIn } from '@/session/askToSignIn';
import { signedIn } from '@/state/signedIn';
import { eventSlice, updateEventUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomAlert, StatusAlert } from '@/ui/alerts';
import { Colors, textSize } from '@/ui/assets';
import { EdgeShade } from '@/ui/cards';
import { WButton, WRow, WView } from '@/ui/widgets';

import { ViewerActions, ViewZavuInfo, ZavuCommentSection } from '..';
import { CommentBar } from '../comments/CommentBar';
import { sendWow } from '../EngagementActions';
import { FloatingGifts } from '../gifts/FloatingGifts';
import type { GiftKind } from '../gifts/gifts';
import { EventHead } from '../head/EventHead';
import { buttonLabel, openButtonLink, profileBehind } from './eventButton';
import { HostPopup } from './HostPopup';
import { WowButton } from './WowButton';

interface EventProps {
  event: NonNullable<RouteParams['ViewZavu']>;
}

const connector = connect(
  (state: RootState, { event }: EventProps) => {
    const { token, userId } = signedIn(state);
    // Without the test for an empty `userId`, a guest would own each event whose host has no
    // `userId`, since undefined equals undefined.
    return { isGuest: !token, isOwn: !!userId && userId === event.eventUserData?.userId };
  },
  {
    askToSignIn,
    reportVideo,
    sendWow,
    updateEventUIConstraints,
  },
);

interface EventOverlayProps extends EventProps, ConnectedProps<typeof connector> {
  navigation: ScreenProps<'ViewZavu'>['navigation'];
  onClose: () => void;
  /** The event can have ended unnoticed. */
  onReturn: () => void;
  /** The viewer goes to another app. */
  onLeave: () => void;
  /** There was none to go to. */
  onStay: () => void;
}

/**
 * What is open over the event. There is one alert for all notices, so a later one replaces the
 * title and text of the one before.
 */
interface State {
  showProfilePopup: boolean;
  reportModalVisible: boolean;
  isAlertModalVisible: boolean;
  alertTitle: string;
  alertText: string;
}

/** All that lies over the picture, by which viewers take part in the event. */
class Overlay extends Component<EventOverlayProps, State> {
  override state: State = {
    showProfilePopup: false,
    reportModalVisible: false,
    isAlertModalVisible: false,
    alertTitle: '',
    alertText: '',
  };

  private readonly gifts = createRef<FloatingGifts>();

  get zavuId() {
    return this.props.event.zavuId ?? '';
  }

  /**
   * The name and link from the route come last and so win over those in `eventData`, even when
   * they are undefined.
   */
  get button() {
    const { buttonName, buttonLink, eventData } = this.props.event;
    return { ...eventData, buttonName, buttonLink };
  }

  /**
   * Goes through the reference instead of the state, so the overlay is not rendered for a gift. A
   * gift that comes while the layer is not mounted is dropped.
   */
  addHearts = (type: GiftKind, name: string) => this.gifts.current?.addHearts(type, name);

  handleAlert = (isAlertModalVisible: boolean, alertTitle: string, alertText: string) =>
    this.setState({ isAlertModalVisible, alertTitle, alertText });

  /**
   * Leaves title and text as they are, so the alert does not turn blank should it still be visible
   * while closing.
   */
  closeAlert = () => this.setState({ isAlertModalVisible: false });

  openHost = () => this.setState({ showProfilePopup: true });

  closeHost = () => this.setState({ showProfilePopup: false });

  viewProfile = () => {
    const { userId: user_id = '', _id: event_id = '' } = this.props.event.eventUserData ?? {};
    // Closed before leaving, because this screen can stay mounted below the profile and would
    // otherwise show the popup again on return.
    this.closeHost();
    this.props.navigation.navigate('OtherUserProfile', { user_id, event_id });
  };

  /**
   * Decides who may send; the prop of the same name does the sending. Its result needs no waiting
   * here, because the thunk sets the mark in the slice at once and takes it back on failure.
   */
  sendWow = () => {
    if (this.props.isGuest) this.props.askToSignIn();
    else void this.props.sendWow(this.zavuId);
  };

  /**
   * Guests are asked to sign in before they see the form, not after they have filled it in. For
   * the host's own event `render` passes no handler at all.
   */
  onClickFlag = () => {
    if (this.props.isGuest) this.props.askToSignIn();
    else this.setState({ reportModalVisible: true });
  };

  closeReport = () => this.setState({ reportModalVisible: false });

  /**
   * The form closes and the event is marked only in the callback, so until `reportVideo` calls it
   * the form stays open.
   */
  onSubmitReport = () =>
    void this.props.reportVideo({ id: this.zavuId, type: 'zavuEvent' }, () => {
      this.props.updateEventUIConstraints({ [AppConstants.EVENT_FLAGED]: true });
      this.closeReport();
    });

  /**
   * Tries three targets in a fixed order. A button of type 'service' opens the contact form, even
   * if a profile is behind it; otherwise a profile opens inside the app; what remains is treated
   * as a link to another app.
   */
  onPressButton = async () => {
    const { event, navigation, onLeave, onStay } = this.props;
    const user_id = profileBehind(this.button);
    if (this.button.serviceType === 'service') {
      navigation.navigate('ContactMeScreen', { eventId: this.zavuId, slot_id: event.slot_id });
    } else if (user_id) {
      navigation.navigate('OtherUserProfile', { user_id });
    } else {
      // Has to come before the link is opened, since the other app may be in front by the time the
      // promise settles. If nothing could be opened, `onStay` takes the announcement back.
      onLeave();
      if (!(await openButtonLink(this.button))) onStay();
    }
  };

  /**
   * An event whose button has no label gets none, and the wow button then stands alone beside the
   * comment.
   */
  renderPurposeBtn() {
    const label = buttonLabel(this.button);
    if (!label) return null;
    return (
      <WButton
        label={label}
        onPress={() => void this.onPressButton()}
        fontSize={textSize(11)}
        color={Colors.buyerAppPrimary}
        containerStyle={styles.purpose}
      />
    );
  }

  /**
   * The popups and the first alert follow the local state, while the last two watch fields of the
   * event slice. The complaint of `CommentBar` about an empty comment is shown this way: it sets
   * the status field that `StatusAlert` reads.
   */
  renderAlerts() {
    const { isAlertModalVisible, alertTitle, alertText } = this.state;
    return (
      <>
        <HostPopup
          visible={this.state.showProfilePopup}
          host={this.props.event.eventUserData}
          onClose={this.closeHost}
          onViewProfile={this.viewProfile}
        />
        <ReportModal
          visible={this.state.reportModalVisible}
          modalTitle="REPORT"
          userReport
          onClose={this.closeReport}
          onSubmit={this.onSubmitReport}
        />
        <CustomAlert
          isModalVisible={isAlertModalVisible}
          title={alertTitle}
          description={alertText}
          alertType={AppConstants.CANCEL}
          BtnBackgroundColor={Colors.alertRedBtn}
          isShowSingleBtn
          onPressSingleClose={this.closeAlert}
        />
        <ReportAlert text="Thanks for reporting, We will review and update soon." />
        <FailureAlert slice={eventSlice} field={AppConstants.EVENT_REQUEST_STATUS} />
        <StatusAlert
          slice={eventSlice}
          field={AppConstants.EVENT_ZAVU_COMMENT_POST_REQUEST_STATUS}
        />
      </>
    );
  }

  override render() {
    // On their own event, hosts get neither the flag nor the gift buttons. Guests see everything,
    // but the comment bar asks them to sign in instead of sending. `onClose` serves both the close
    // button and the channel, so an event that ends leaves the viewer the same way as a press
    // does.
    const { event, isGuest, isOwn, onClose, onReturn } = this.props;
    const { zavuId } = this;
    return (
      <KeyboardAvoidingView behavior="padding" style={styles.overlay}>
        <EventHead
          photo={event.userImg}
          name={event.eventOwnerName || 'NA'}
          title={event.title}
          onPressHost={this.openHost}
          onClose={onClose}
        />
        <WView style={styles.top}>
          <ViewerActions
            type="top"
            eventId={zavuId}
            handleFlag={isOwn ? undefined : this.onClickFlag}
          />
        </WView>
        <WRow style={styles.foot}>
          <EdgeShade edge="foot" />
          <WView flex style={styles.comments}>
            <ZavuCommentSection />
          </WView>
          <ScrollView
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            style={styles.gifts}
          >
            {!isOwn && <ViewerActions eventId={zavuId} handleAlert={this.handleAlert} />}
          </ScrollView>
        </WRow>
        <CommentBar eventId={zavuId} onRefuse={isGuest ? this.props.askToSignIn : undefined}>
          <WowButton onPress={this.sendWow} />
          {this.renderPurposeBtn()}
        </CommentBar>
        <FloatingGifts ref={this.gifts} />
        <ViewZavuInfo
          id={zavuId}
          onEvent={this.addHearts}
          handleAlert={this.handleAlert}
          closeModal={onClose}
          onReturn={onReturn}
        />
        {this.renderAlerts()}
      </KeyboardAvoidingView>
    );
  }
}

export const EventOverlay = connector(Overlay);

const styles = StyleSheet.create({
  overlay: StyleSheet.absoluteFill,
  /** Above the shade, which reaches up here over a keyboard and on phones held sideways. */
  top: { zIndex: 1, alignSelf: 'flex-end', marginRight: 8 },
  foot: { flexShrink: 1, marginTop: 'auto' },
  comments: { justifyContent: 'flex-end' },
  /** Leaves room for the button of the full screen. */
  gifts: { flexGrow: 0, marginRight: 4, marginBottom: 44 },
  purpose: {
    maxWidth: '35%',
    paddingHorizontal: Utils.scaleSize(8),
    height: 40,
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.green,
  },
});
