import { firebasePush } from './firebasePush';
import { standInOrigin } from '../network/standIn';
import { standInPush } from './standInPush';

export const pushService = standInOrigin ? standInPush : firebasePush;
