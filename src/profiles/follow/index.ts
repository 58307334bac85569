export { FollowListBtn } from './FollowListBtn';
