import type { ComponentProps } from 'react';
import { Switch } from 'react-native';

import { Colors } from '@/ui/assets';

/** Browsers give the thumb of a switch that is on a colour of its own. */
const browserThumb = { activeThumbColor: Colors.white };

type WSwitchProps = Omit<ComponentProps<typeof Switch>, 'thumbColor'> & {
  accessibilityLabel: string;
};

export const WSwitch = (props: WSwitchProps) => (
  <Switch
    trackColor={{ true: Colors.primary, false: Colors.lightGray }}
    thumbColor={Colors.white}
    {...browserThumb}
    {...props}
  />
);
