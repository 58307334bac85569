export { RatingPopup } from './RatingPopup';
export { ReviewedCard } from './ReviewedCard';
