/** How the stand-in for the servers answers, as the page's address asks: `?model=List&state=empty`. */
export const STATES = ['filled', 'loading', 'empty', 'failed'] as const;

const asked = new URLSearchParams(window.location.search);

export const shownModel = asked.get('model');
export const shownState = asked.get('state');

const refusal: object = { message: 'Our servers are busy.' };

export async function answer<Reply extends object>(filled: Reply, empty: Reply): Promise<Reply> {
  if (shownState === 'loading') return new Promise(() => undefined);
  if (shownState === 'failed') return refusal as Reply;
  return shownState === 'empty' ? empty : filled;
}
