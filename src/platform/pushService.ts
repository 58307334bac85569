/*
 * Chooses once, on loading, which push implementation the app uses.
 */
import { firebasePush } from './firebasePush';
import { standInOrigin } from './standIn';
import { standInPush } from './standInPush';

export const pushService = standInOrigin ? standInPush : firebasePush;
