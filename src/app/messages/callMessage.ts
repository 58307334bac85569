import type { CallMessage } from '@/calls/events/callMessages';
import { untilLoaded } from '@/platform/untilLoaded';
import { store } from '@/state/store';

/** What calls need loads with the first message of one, and not at every start. */
const loadApply = untilLoaded(
  async () => (await import('@/calls/events/callMessages')).applyCallMessage,
);

export async function applyCallMessage(message: CallMessage): Promise<void> {
  const apply = await loadApply(new AbortController().signal, false);
  store.dispatch(apply('push', message));
}
