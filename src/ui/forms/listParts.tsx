import type { ColorValue } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { Colors } from '@/ui/assets';
import { WText } from '@/ui/widgets';

export const DownArrow = ({ color = Colors.gray }: { color?: ColorValue }) => (
  <Svg width={12} height={8} viewBox="0 0 12 8">
    <Path
      d="M1.5 1.5 6 6l4.5-4.5"
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
    />
  </Svg>
);

export const ListMessage = ({ children }: { children: string }) => (
  <WText type="body" center color={Colors.gray} padding={[14, 10]}>
    {children}
  </WText>
);
