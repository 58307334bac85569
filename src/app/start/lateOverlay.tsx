/*
 * Wraps a component whose code comes later in one that renders nothing until it has arrived. The
 * first fetch starts half a second after mounting, and each failure sets a timer for another.
 */
import { useEffect, useState, type ComponentType } from 'react';

const LOAD_AFTER = 500;
const TRY_AGAIN_AFTER = 5000;

/** An overlay is hidden at the start, so its code loads only once the first screen is up. */
export function lateOverlay<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  // Kept outside the component, so a later mount shows the loaded overlay from its first render.
  let Overlay: ComponentType<Props> | undefined;

  return function LateOverlay(props) {
    const [isLoaded, setLoaded] = useState(Overlay !== undefined);

    useEffect(() => {
      let next: ReturnType<typeof setTimeout>;
      const fetchOverlay = () =>
        load().then(
          (loaded) => {
            Overlay = loaded;
            setLoaded(true);
          },
          () => {
            next = setTimeout(fetchOverlay, TRY_AGAIN_AFTER);
          },
        );
      if (!Overlay) next = setTimeout(fetchOverlay, LOAD_AFTER);
      return () => clearTimeout(next);
    }, []);

    return isLoaded && Overlay ? <Overlay {...props} /> : null;
  };
}
