/*
 * Lays out the text of a product page: name and prices, the stock left, an optional row for
 * buying, the description and a list of facts. What it shows comes from the one product passed in,
 * and it keeps no state of its own. Given a cart handler, the buying row pairs QuantityControl,
 * which dispatches its own changes, with a button that calls the handler; without one the whole
 * row is left out.
 */
import { StyleSheet } from 'react-native';

import type { CatalogueProduct } from '@/model/records/pickup';
import { FactLine } from '@/orders/parts/FactLine';
import { Utils } from '@/services/utils';
import { Line } from '@/ui/lists';
import { SideButton, WRow, WText, WView } from '@/ui/widgets';

import { ListPrice } from '../products/ProductRow';
import { QuantityControl } from '../products/QuantityControl';

interface ProductHeadProps {
  product: CatalogueProduct;
  /** Sellers see their own products without it. */
  onCart?: () => void;
}

/** All that a product's page tells of it, under the pictures. */
export function ProductHead({ product, onCart }: ProductHeadProps) {
  // Absent flags count as false, so a product that says nothing on either point reads "false"
  // twice. String() is needed below because React draws nothing for a bare boolean. Weight 2 with
  // unit "kg" gives "2 kg"; a missing part leaves its side of the space blank.
  const { weight, weightUnit, isCancellable = false, isReturnable = false } = product;
  return (
    <WView style={styles.blocks}>
      <WView style={styles.name}>
        <WText type="title" lines={0}>
          {product.productName}
        </WText>
        <WText type="heading">
          ₹{product.discountedPrice ?? 0}
          {'   '}
          <ListPrice>{product.price ?? 0}</ListPrice>
        </WText>
      </WView>
      <Line />
      <WText type="name" lines={2}>
        Last {product.availableQuantity ?? 0} left -{'  '}
        <WText type="body">make it yours</WText>
      </WText>
      {onCart && (
        <WRow dial={4} style={styles.buying}>
          <WView flex>
            <QuantityControl product={product} />
          </WView>
          <WView flex>
            <SideButton label="Go to cart" onPress={onCart} />
          </WView>
        </WRow>
      )}
      <Line />
      <WText type="heading" accessibilityRole="header">
        Product Description
      </WText>
      <WText type="body" lines={0}>
        {product.description}
      </WText>
      <FactLine label="Style code/Product ID" value={product.productId ?? ''} />
      <FactLine label="Country Of Origin" value={product.countryOfOrigin ?? ''} />
      <FactLine label="Net Weight" value={`${weight ?? ''} ${weightUnit ?? ''}`} />
      <FactLine label="Cancellable" value={String(isCancellable)} />
      <FactLine label="Returnable" value={String(isReturnable)} />
    </WView>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: Utils.scaleSize(12), paddingTop: Utils.scaleSize(14) },
  name: { gap: Utils.scaleSize(4) },
  buying: { gap: Utils.scaleSize(12) },
});
