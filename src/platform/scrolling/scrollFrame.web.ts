import type { ViewStyle } from 'react-native';

/** Browsers lay out all that is in a scrolling flex box again whenever anything in it changes. */
export const scrollFrame = {
  view: { display: 'block' } as unknown as ViewStyle,
  // Does what `flexGrow` does in a flex box.
  content: { minHeight: '100%' } as ViewStyle,
};
