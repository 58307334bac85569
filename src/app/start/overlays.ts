import type { ComponentType } from 'react';

import { ConnectionInfo } from '@/ui/overlays/ConnectionInfo';

import { SkipLoginPopup } from '../menus/SkipLoginPopup';

/** What stands above every screen, from bottom to top. */
export const overlays: ComponentType[] = [ConnectionInfo, SkipLoginPopup];
