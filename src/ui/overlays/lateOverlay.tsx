import { useEffect, useState, type ComponentType } from 'react';

const LOAD_AFTER = 500;
const TRY_AGAIN_AFTER = 5000;

/** An overlay is hidden at the start, so its code loads only once the first screen is up. */
export function lateOverlay<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  let Overlay: ComponentType<Props> | undefined;

  return function LateOverlay(props) {
    const [isLoaded, setLoaded] = useState(Overlay !== undefined);
    const [failures, setFailures] = useState(0);

    useEffect(() => {
      if (isLoaded) return;
      const fetchOverlay = () =>
        load().then(
          (loaded) => {
            Overlay = loaded;
            setLoaded(true);
          },
          () => setFailures(failures + 1),
        );
      const next = setTimeout(fetchOverlay, failures ? TRY_AGAIN_AFTER : LOAD_AFTER);
      return () => clearTimeout(next);
    }, [isLoaded, failures]);

    return isLoaded && Overlay ? <Overlay {...props} /> : null;
  };
}
