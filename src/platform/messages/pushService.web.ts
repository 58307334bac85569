export { standInPush as pushService } from './standInPush';
