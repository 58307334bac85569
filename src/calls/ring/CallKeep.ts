/*
 * Takes one incoming call from the ringing screen to its end: answered, declined, timed out or
 * hung up. The screen's two callbacks and the timer all go through stopRinging, which lets just
 * the first of them decide. What was decided then goes three ways: to the stored record of the
 * pending call, to the app through the emitter, and to the caller by a post. Failures are logged
 * here, since the callbacks come from outside and the timer has nobody to catch them.
 */
import { Platform } from 'react-native';

import { AppConstants } from '@/model/constants';
import type { CallData, CallEvent } from '@/model/records/calls';
import { randomId } from '@/platform/device/randomId';
import { showAlert } from '@/platform/dialogs/alerts';
import { closeCallScreen, showCallScreen } from '@/platform/call/callScreen';
import { Utils, type CallService } from '@/services/utils';
import { storedAccount } from '@/session/storedRecords';

import { postUntilHeard } from '../callService';
import { forgetPendingCall, markAnswered, RING_MS } from './pendingCall';

const logFailure = (error: unknown) => Utils.log('Incoming call ===> error ', error);

/** What the call screen says of a caller without a name. */
const NAMELESS = Platform.OS === 'android' ? 'Name not found' : 'Tovi User';

/** One incoming call on the system's call screen. */
export class CallKeep implements CallService {
  readonly callId = randomId();
  readonly callerName: string;
  private IsRinging = true;
  private isAnswered = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly call: CallData) {
    this.callerName = call.userName || NAMELESS;
  }

  /** Only an account can be called. The ring can be over before it is known that there is one. */
  async displayCall(): Promise<void> {
    const { _id } = await storedAccount();
    // Checked after the wait for storage, because handleCallEnd may have run meanwhile; a screen
    // shown now would have nothing left to close it.
    if (!_id || !this.IsRinging) return;
    this.timer = setTimeout(this.handleCallEnd, RING_MS);
    await showCallScreen({
      id: this.callId,
      callerName: this.callerName,
      onAnswer: async () => {
        // Of two quick answers and an end, the first answer gets true here. The second gets false
        // and is dropped, and the end counts as hanging up only once isAnswered is set.
        if (this.stopRinging()) await this.accept_call().catch(logFailure);
      },
      onEnd: async () => {
        if (this.stopRinging()) await this.reject_call().catch(logFailure);
        else if (this.isAnswered) await this.hang_up().catch(logFailure);
      },
    });
  }

  /** Whether it was still ringing. */
  private stopRinging(): boolean {
    const wasRinging = this.IsRinging;
    this.IsRinging = false;
    clearTimeout(this.timer);
    return wasRinging;
  }

  /** The caller gave up, or the answered call is over. */
  handleCallEnd = () => {
    this.stopRinging();
    forgetPendingCall(this.call).catch(logFailure);
    closeCallScreen(this.callId).catch(logFailure);
  };

  /**
   * The event is spread last to replace the one the call came with, such as 'calling'. The token
   * is the account's, passed separately from the call's own.
   */
  private tellCaller(event: CallEvent, token = '') {
    return postUntilHeard({ ...this.call, event }, token);
  }

  private async accept_call() {
    const { _id, token } = await storedAccount();
    // The answer is stored before the app hears of it. False means that the record is gone,
    // belongs to another room, or has expired or been ended, and then neither the app nor the
    // caller is told of an answer.
    if (_id && (await markAnswered(this.call, AppConstants.ACCEPT_CALL))) {
      this.isAnswered = true;
      Utils.getEmitter()?.emit(AppConstants.ACCEPT_CALL_DATA_EVENT, {});
      await this.tellCaller('connected', token);
      return;
    }
    this.handleCallEnd();
    if (!_id) return;
    const caller = this.call.userName || 'The caller';
    showAlert({ title: 'Missed call', message: `${caller} has already hung up.` });
  }

  private async reject_call() {
    const { _id, token } = await storedAccount();
    // Not awaited, so that a slow or repeated post doesn't keep the declined call on the screen.
    if (_id) this.tellCaller('reject', token).catch(logFailure);
    await forgetPendingCall(this.call);
    await closeCallScreen(this.callId);
  }

  /** The system's own button ended the answered call. */
  private async hang_up() {
    const { token } = await storedAccount();
    const call = { ...this.call, event: 'disconnect' };
    Utils.getEmitter()?.emit(AppConstants.DISCONNECT_CALL_DATA_EVENT, call);
    await this.tellCaller('disconnect', token);
  }
}
