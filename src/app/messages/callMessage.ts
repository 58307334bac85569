import type { CallMessage } from '@/calls/events/callMessages';
import { store } from '@/state/store';

/** What calls need loads with the first message of one, and not at every start. */
export async function applyCallMessage(message: CallMessage): Promise<void> {
  const { applyCallMessage: apply } = await import('@/calls/events/callMessages');
  store.dispatch(apply('push', message));
}
