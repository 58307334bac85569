/*
 * Passes on React Native's own refresh control unchanged.
 */
import type { ComponentType } from 'react';
import { RefreshControl as SystemControl, type RefreshControlProps } from 'react-native';

export const RefreshControl: ComponentType<RefreshControlProps> = SystemControl;
