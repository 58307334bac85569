/*
 * Lists the products, each as a ProductCard. A press on a row opens the order screen with the
 * record as listed and reports the click. Redeeming is left to the card, which is handed the
 * navigation because it moves on to the cart by itself.
 */
import { Component } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import type { RewardItem } from '@/model/records/rewards';
import type { ScreenProps } from '@/services/navigation';
import { ListComponent } from '@/ui/cards';
import { Line, PagedList } from '@/ui/lists';
import { swipedList } from '@/ui/widgets';

import { rewardProducts } from '../RewardActions';
import { ProductCard } from './ProductCard';

/**
 * Only the action is bound. The balance comes from the parent, and the card reads the mobile
 * number from the store itself.
 */
const connector = connect(null, { firebaseAnalyticsAction });

interface ProductsPageProps extends ConnectedProps<typeof connector> {
  navigation: ScreenProps<'RewardStore'>['navigation'];
  totalCoins: number;
}

class ProductsPageView extends Component<ProductsPageProps> {
  open = (product: RewardItem) => {
    this.props.navigation.navigate('CouponOrder', { productDetails: product });
    const name = 'rewards_redeem_product_click';
    this.props.firebaseAnalyticsAction(name, 'rewardStore', product._id, product.type);
  };

  /**
   * The function stays the same between renders, so a changed balance has to reach the list as
   * extraData too; the balance decides which cards have a working button.
   */
  renderProduct = ({ item }: ListRenderItemInfo<RewardItem>) => (
    <ProductCard
      productDetails={item}
      totalCoins={this.props.totalCoins}
      navigation={this.props.navigation}
      onPress={() => this.open(item)}
    />
  );

  override render() {
    return (
      <PagedList
        source={rewardProducts}
        extraData={this.props.totalCoins}
        renderItem={this.renderProduct}
        ItemSeparatorComponent={Line}
        empty={<ListComponent label="No Products Found!" />}
        style={swipedList}
      />
    );
  }
}

export const ProductsPage = connector(ProductsPageView);
