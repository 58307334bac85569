/*
 * Runs the screen on which a host describes an event, checks it and hands it in. Mounting fills
 * the form from the user or from the event to edit, and the values then live in the store. Each
 * change of the button or its link starts a delayed check of the link, whose result is kept in
 * state next to the link it belongs to. A press on the main button runs check and then handIn,
 * which ends in the live screen or in the share dialog.
 */
import { debounce } from 'es-toolkit/function/debounce';
import { Component, createRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { mayCallOverVideo } from '@/calls/mayCallOverVideo';
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { onceInView, type ScreenProps } from '@/services/navigation';
import { AtWork } from '@/services/navigation/work';
import { Utils } from '@/services/utils';
import { alertAfterCalls } from '@/state/alertAfterCalls';
import { answer, isOffline } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { userEventSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomLoader, failureAlert, StatusAlert } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { Form, FormScroll, type FormHandle } from '@/ui/forms';
import { Page } from '@/ui/pages';
import { MainButton, WView } from '@/ui/widgets';
import { ShareEventModal } from '@/zavu/actionBar/ShareEventModal';

import { broadcastOf } from '../broadcastOf';
import { MOBILE_LENGTH } from '../hostForm';
import type { Verdict } from './ButtonChoice';
import { ScheduleFields } from './ScheduleFields';
import { createNewUserEvent, editUserEvent, getEventById, refuse } from './UserEventActions';
import {
  findUserEventErrors,
  newValues,
  profileLink,
  userEventForm,
  WHATSAPP,
  type UserEventFields,
} from './userEventForm';

const connector = connect(
  (state: RootState) => {
    const event = userEventSlice.read(state);
    const values = userEventForm.read(state);
    // Completeness is judged as for a scheduled event, start included. It only colours the button
    // of the scheduling variant; the form gets its own errors, which depend on isLive.
    return {
      user: signedIn(state),
      isLoading: event[AppConstants.USER_EVENT_REQUEST_LOADING],
      isUploading:
        event[AppConstants.USER_EVENT_IMAGE_LOADING] ||
        event[AppConstants.USER_EVENT_PROFILE_IMAGE_LOADING],
      isComplete: !Object.keys(findUserEventErrors(true)(values)).length,
      buttonName: values.buttonName,
      buttonLink: values.buttonLink,
    };
  },
  {
    createNewUserEvent,
    editUserEvent,
    getEventById,
    refuse,
    startForm: userEventForm.start,
  },
);

type Props = ConnectedProps<typeof connector> & ScreenProps<'ScheduleZavuEvent'>;

/**
 * Keeps the link with its verdict, so that a result is not shown for a link typed later.
 */
interface CheckedLink {
  link: string;
  verdict: Verdict;
  /** It was refused: the next press asks anew. */
  isTold?: boolean;
}

interface State {
  /**
   * Covers the whole run from press to reply, link check included, and so blocks a second press.
   */
  isHandingIn: boolean;
  /** The event to edit could not be loaded. */
  isMissing: boolean;
  /** The event that has been scheduled. */
  eventId?: string;
  checked?: CheckedLink | undefined;
}

const BAD_LINK = 'Your button link is invalid, please try again.';

/** Describes an event of one's own, which is then scheduled or live at once. */
class ScheduleZavuEventView extends Component<Props, State> {
  override state: State = { isHandingIn: false, isMissing: false };

  /**
   * Null while no form is mounted, which is the case after leaving and while the failure card
   * stands in its place.
   */
  private readonly form = createRef<FormHandle>();

  override componentDidMount() {
    // Editing fills the form inside getEventById, once the event has arrived, so newValues must
    // not be put there first.
    if (this.eventId) return void this.load();
    this.props.startForm(newValues(this.props.user));
    void mayCallOverVideo();
  }

  override componentDidUpdate({ buttonName, buttonLink }: Props) {
    const { props } = this;
    // Also fires when a loaded event fills the form, so a link saved earlier is checked without
    // any typing.
    if (props.buttonName !== buttonName || props.buttonLink !== buttonLink) {
      this.handleValidateLink();
    }
  }

  override componentWillUnmount() {
    // Drops a check that is still waiting out its delay. One already sent goes on, and refuseLink
    // allows for that.
    this.handleValidateLink.cancel();
  }

  /** '' for a new event. */
  get eventId() {
    return this.props.route.params?.eventId ?? '';
  }

  get isLive() {
    return this.props.route.params?.headerType === 'GoZavu';
  }

  get ownLink() {
    return profileLink(this.props.user);
  }

  /** Phone numbers and the host's own profile need no check. */
  get needsCheck() {
    const { buttonName, buttonLink } = this.props;
    // An empty link has nothing to check, and the own profile link is exempt under whichever
    // button it stands.
    return Boolean(buttonLink) && buttonName !== WHATSAPP && buttonLink !== this.ownLink;
  }

  get verdict() {
    const { checked } = this.state;
    // A result for 'a.com' counts for nothing once the field holds 'a.com/b', so typing hides the
    // old note without a change of state.
    return this.needsCheck && checked?.link === this.props.buttonLink ? checked.verdict : undefined;
  }

  load = async () => {
    // Cleared first, so that a retry brings the form back in place of the failure card while the
    // event loads.
    this.setState({ isMissing: false });
    const isLoaded = await this.props.getEventById(this.eventId);
    this.setState({ isMissing: !isLoaded });
  };

  validateLink = async (): Promise<Verdict | undefined> => {
    // Taken before the request, since the host can go on typing while the server answers.
    const link = this.props.buttonLink;
    const settle = (verdict?: Verdict) => {
      const isCurrent = link === this.props.buttonLink;
      // A reply for a link that has been replaced is not stored, but it is still returned to the
      // caller. Without a verdict the entry is removed, and the note with it.
      if (isCurrent) this.setState({ checked: verdict && { link, verdict } });
      return verdict;
    };
    settle('pending');
    const reply = await answer(() => ApiService.validateLink({ url: link }));
    // Being offline says nothing about the link, so it ends up with no verdict rather than as
    // invalid.
    if (isOffline(reply)) return settle();
    return settle(reply.success ? 'valid' : 'not_valid');
  };

  /**
   * Waits until the name and link have been still for 500 ms, then reads the props of that moment,
   * so a run of keystrokes costs one request.
   */
  handleValidateLink = debounce(() => {
    if (this.needsCheck) void this.validateLink();
  }, 500);

  refuseLink() {
    // The form was left while the link was checked.
    if (!this.form.current) return alertAfterCalls({ title: AppConstants.OOPS, message: BAD_LINK });
    // Goes through the store to the creation status, one of the two that StatusAlert on this page
    // listens to.
    this.props.refuse(BAD_LINK);
    this.setState(({ checked }) => ({ checked: checked && { ...checked, isTold: true } }));
  }

  /** Whether all is there and right. Otherwise the fields or an alert say what is not. */
  async check(): Promise<boolean> {
    const { verdict } = this;
    // A link already known to be bad is refused at once, without a request. After that isTold lets
    // the next press through to validateLink, so a link that failed once can still pass later.
    if (verdict && verdict !== 'valid' && !this.state.checked?.isTold) {
      this.refuseLink();
      return false;
    }
    if (!this.form.current?.check()) return false;
    const { buttonName, buttonLink, refuse } = this.props;
    if (buttonName === WHATSAPP && buttonLink.length < MOBILE_LENGTH) {
      refuse('Phone number must be of 10 digit');
      return false;
    }
    // A 'valid' verdict for this very link is reused. The request below runs when there is none
    // yet, for instance on a press within the 500 ms delay, or after a refusal.
    if (!this.needsCheck || verdict === 'valid') return true;
    const answered = await this.validateLink();
    if (answered === 'not_valid') this.refuseLink();
    return answered === 'valid';
  }

  onScheduleEvent = async () => {
    if (this.state.isHandingIn) return;
    Keyboard.dismiss();
    this.setState({ isHandingIn: true });
    if (await this.check()) await this.handIn();
    this.setState({ isHandingIn: false });
  };

  async handIn() {
    const { eventId } = this;
    const { navigation } = this.props;
    const event = await (eventId
      ? this.props.editUserEvent(eventId)
      : this.props.createNewUserEvent());
    // Nothing comes back when a picture could not be stored or the request brought no event. The
    // form then stays open as it was.
    if (!event) return;
    const goLive = () => navigation.replace('EventZavu', broadcastOf(event));
    // A live event replaces this screen, so going back does not return to the filled form. A
    // scheduled one sets eventId in state, which opens the share dialog.
    if (this.isLive) onceInView(navigation, goLive);
    else this.setState({ eventId: event._id });
  }

  openMyEvents = () => this.props.navigation.popTo('DrawerMyEvents', { tab: 0 });

  alertFor = (status: SeenStatus) => {
    const alert = failureAlert(status);
    return alert && { ...alert, title: '', alertType: AppConstants.CANCEL };
  };

  renderFields = (field: UserEventFields) => (
    <ScheduleFields field={field} isLive={this.isLive} verdict={this.verdict} />
  );

  renderButton() {
    const { isComplete, isUploading } = this.props;
    // An incomplete form only greys the button. It can still be pressed, because the press is what
    // makes check point out the missing fields; a running upload does disable it.
    const look = this.isLive
      ? { label: 'GO ZAVU', color: Colors.green }
      : {
          label: this.eventId ? 'UPDATE' : 'SCHEDULE',
          color: isComplete ? Colors.green : Colors.orderExpiredGrayColor,
        };
    return (
      <MainButton {...look} disabled={isUploading} onPress={() => void this.onScheduleEvent()} />
    );
  }

  override render() {
    // This eventId is the event just saved and opens the dialog, whereas this.eventId is the one
    // from the route and tells an update from a creation.
    const { isHandingIn, isMissing, eventId = '' } = this.state;
    return (
      <Page title={this.isLive ? 'GO ZAVU' : 'SCHEDULE AN EVENT'}>
        {isMissing ? (
          <Failure what="This event" onRetry={() => void this.load()} />
        ) : (
          <WView flex>
            <FormScroll>
              <WView style={styles.form}>
                <Form
                  ref={this.form}
                  of={userEventForm}
                  errorsOf={findUserEventErrors(!this.isLive)}
                >
                  {this.renderFields}
                </Form>
                {this.renderButton()}
              </WView>
            </FormScroll>
            {(isHandingIn || this.props.isLoading) && <CustomLoader isAbove />}
          </WView>
        )}
        {isHandingIn && <AtWork />}
        <ShareEventModal
          visible={Boolean(eventId)}
          title={`EVENT ${this.eventId ? 'UPDATED' : 'CREATED'} SUCCESSFULLY`}
          eventId={eventId}
          onClose={this.openMyEvents}
        />
        <StatusAlert
          slice={userEventSlice}
          field={[
            AppConstants.USER_CREATE_EVENT_REQUEST_STATUS,
            AppConstants.USER_EVENT_REQUEST_STATUS,
          ]}
          alertFor={this.alertFor}
        />
      </Page>
    );
  }
}

export const ScheduleZavuEvent = connector(ScheduleZavuEventView);

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(16) },
});
