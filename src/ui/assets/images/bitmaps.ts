import OrderDetailTimer from '../../../../assets/images/order_detail_sand_timer.gif';
import OrderDetailBike from '../../../../assets/images/order_detail_bike.gif';
import HourGlassImage from '../../../../assets/images/hourglassNew.gif';
import marker_100 from '../../../../assets/images/marker_100.png';
import LoaderImage from '../../../../assets/images/loader.gif';
import SellerLogInImage from '../../../../assets/images/sellerlogin.png';
import EntertainmentImage from '../../../../assets/images/entertainment.png';
import OtpImage from '../../../../assets/images/otp-image.png';
import ToviOndcIcon from '../../../../assets/images/tovi_ondc_icon.png';
import OrderPlacedBallon from '../../../../assets/images/OrderPlacedBallon.png';
import RewardBannerCoins from '../../../../assets/images/orange_reward_banner_coin_icon.png';
import RewardImage from '../../../../assets/images/reward_bg.png';
import AddStoreContactListIcon from '../../../../assets/images/phone-book-icon.png';
import OfflineOrderPhoneBookIcon from '../../../../assets/images/offline-order-phone-book-icon.png';
import ImageTypeNotAllowed from '../../../../assets/images/image_type_not_allowed.png';
import GroceryFrontImageSample from '../../../../assets/images/grocery-front.png';
import GroceryBackImageSample from '../../../../assets/images/grocery-back.png';
import FashionFrontImageSample from '../../../../assets/images/fashion-front.png';
import FashionBackImageSample from '../../../../assets/images/fashion-back.png';
import HealthFrontImageSample from '../../../../assets/images/health-front.png';
import HealthBackImageSample from '../../../../assets/images/health-back.png';
import ONDCOrderIcon from '../../../../assets/images/ondc-order-icon.png';
import WebSiteOrderIcon from '../../../../assets/images/website-order-icon.png';
import TodaysOfferImage from '../../../../assets/images/todaysoffer.png';
import ToviBonusImage from '../../../../assets/images/tovibonus-yellow.png';
import ToviImage from '../../../../assets/images/tovi.png';
import DownArrowImage from '../../../../assets/images/DownArrow.png';
import UpArrowImage from '../../../../assets/images/UpArrow.png';
import SellerZoneBackground from '../../../../assets/images/seller-zone-backgroun.png';

/** Pictures and animations for image views; scripts/pictures.mjs makes them. */
export const bitmaps = {
  OrderDetailTimer,
  OrderDetailBike,
  HourGlassImage,
  LoaderImage,
  marker_100,
  SellerLogInImage,
  EntertainmentImage,
  OtpImage,
  ToviOndcIcon,
  OrderPlacedBallon,
  RewardBannerCoins,
  RewardImage,
  AddStoreContactListIcon,
  OfflineOrderPhoneBookIcon,
  ImageTypeNotAllowed,
  GroceryFrontImageSample,
  GroceryBackImageSample,
  FashionFrontImageSample,
  FashionBackImageSample,
  HealthFrontImageSample,
  HealthBackImageSample,
  ONDCOrderIcon,
  WebSiteOrderIcon,
  TodaysOfferImage,
  ToviBonusImage,
  ToviImage,
  DownArrowImage,
  UpArrowImage,
  SellerZoneBackground,
};
