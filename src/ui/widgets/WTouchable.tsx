import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';

import { placed, type PlacementProps } from './placement';

export type WTouchableProps = ComponentProps<typeof TouchableOpacity> & PlacementProps;

export const WTouchable = (props: WTouchableProps) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} {...placed('column', props)} />
);
