/** Less than any on-screen keyboard, and more than the browser's bars that come and go. */
const LEAST_HEIGHT = 150;

/** Tells when the on-screen keyboard comes and goes, until the result is called. */
export function watchKeyboard(listener: (shown: boolean) => void): () => void {
  const viewport = window.visualViewport;
  if (!viewport) return () => undefined;
  let last = false;
  const onResize = () => {
    const shown = window.innerHeight - viewport.height * viewport.scale > LEAST_HEIGHT;
    if (shown === last) return;
    last = shown;
    listener(shown);
  };
  viewport.addEventListener('resize', onResize);
  return () => viewport.removeEventListener('resize', onResize);
}
