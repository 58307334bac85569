/*
 * Shows a product as a RewardRow and fetches its details when the button is pressed. The fetched
 * product goes to the cart if the signed-in user has a mobile number; otherwise it goes into the
 * state behind the mobile number modal, which is made visible. The loading flag belongs to the
 * single card, so only the pressed row says that it is loading.
 */
import { useState } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { RewardItem } from '@/model/records/rewards';
import type { ScreenProps } from '@/services/navigation';
import { signedIn } from '@/state/signedIn';
import { updateMobileNumberUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { WText } from '@/ui/widgets';

import { GetRewardProductDetails } from '../RewardActions';
import { isAffordable } from './isAffordable';
import { RewardRow } from './RewardRow';

const connector = connect((state: RootState) => ({ mobile: signedIn(state).mobile }), {
  GetRewardProductDetails,
  updateMobileNumberUIConstraints,
});

interface ProductCardProps extends ConnectedProps<typeof connector> {
  productDetails: RewardItem;
  /** The user's balance. */
  totalCoins: number;
  onPress: () => void;
  navigation: ScreenProps<'RewardStore'>['navigation'];
}

/** A product in the store. Its button leads to the cart, which needs a mobile number to call. */
export const ProductCard = connector(function ProductCard(props: ProductCardProps) {
  const { productDetails: product, totalCoins, navigation } = props;
  const [isLoading, setLoading] = useState(false);

  const onRedeem = async () => {
    setLoading(true);
    const reply = await props.GetRewardProductDetails(product._id);
    // Cleared before the reply is looked at, so the button also comes back after a falsy reply.
    setLoading(false);
    // The user may have gone elsewhere while the request ran. Without the focus check, the cart or
    // the modal would come up over another screen.
    if (!reply || !navigation.isFocused()) return;
    const chosen = { product: reply.data };
    if (props.mobile) return navigation.push('CouponCart', chosen);
    // The product travels in the same update as the flag, so the modal's state never has the one
    // without the other from here.
    props.updateMobileNumberUIConstraints({
      [AppConstants.MOBILE_MODAL_IS_VISIBLE]: true,
      ...chosen,
    });
  };

  return (
    <RewardRow
      name={product.name}
      picture={product.bgImage}
      coins={product.coinPrice}
      canRedeem={isAffordable(product, totalCoins)}
      isLoading={isLoading}
      onRedeem={() => void onRedeem()}
      onPress={props.onPress}
    >
      <WText type="name" lines={2}>
        {product.name}
      </WText>
      <WText type="note">by {product.brandName}</WText>
    </RewardRow>
  );
});
