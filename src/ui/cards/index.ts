export { CategoryItemIcon, type CategoryItemIconProps } from './CategoryItemIcon';
export { CoinsContainer, type CoinsContainerProps } from './CoinsContainer';
export { Failure } from './Failure';
export { ListComponent, type ListComponentProps } from './ListComponent';
export { Photo } from './Photo';
export { StoreComponent, type StoreComponentProps } from './StoreComponent';
export { UpComingEventCard, type UpComingEventCardProps } from './UpComingEventCard';
export { UserCard, type UserCardProps } from './UserCard';
export {
  BlockUserItem,
  FollowList,
  type BlockUserItemProps,
  type FollowButtonProps,
  type FollowListProps,
} from './UserRows';
export {
  VideosCard,
  VideosInReview,
  type VideosCardProps,
  type VideosInReviewProps,
} from './VideoCards';
