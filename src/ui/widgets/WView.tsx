/*
 * Provides plain views that stack their children in a column or a row, leaving `placed` to turn
 * the placement props into those of a `View`.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { placed, type PlacementProps } from './placement';

type WViewProps = ComponentProps<typeof View> & PlacementProps;

export const WView = (props: WViewProps) => <View {...placed('column', props)} />;

export const WRow = (props: WViewProps) => <View {...placed('row', props)} />;
