import { useContext, type ComponentProps } from 'react';
import type { ColorValue } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Header, WView } from '@/ui/widgets';

type HeaderStripProps = ComponentProps<typeof Header> & { backgroundColor?: ColorValue };

/**
 * The app bar on its coloured ground, which reaches under the phone's status bar. A title stands in
 * it without the product's mark.
 */
export function HeaderStrip({ backgroundColor = Colors.primary, ...bar }: HeaderStripProps) {
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;
  return (
    <WView style={{ height: Utils.scaleSize(54) + top, paddingTop: top, backgroundColor }}>
      <Header logoWithTovi={bar.HeaderTitle === undefined} showToviIcon={false} {...bar} />
    </WView>
  );
}
