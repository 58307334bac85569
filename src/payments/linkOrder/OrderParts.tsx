/*
 * Draws the sections that make up a page of an order by link: the shop, the delivery address and
 * the goods. The first two share one frame of heading, icon and lines, while the goods have rows
 * of label and amount. None of them keeps state; records may be partial, so nested fields are read
 * in a way that bears their absence.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { OrderRecord, OrderVendor } from '@/model/records/orders';
import { localNumber } from '@/orders/page/orderRules';
import { FactLine } from '@/orders/parts/FactLine';
import { PhoneLine } from '@/orders/parts/PhoneLine';
import { dialPhoneCall } from '@/services/contact';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { amountText, shopAddress } from './linkOrderRules';

interface SectionProps {
  title: string;
  icon: ReactElement;
  children: ReactNode;
}

const Section = ({ title, icon, children }: SectionProps) => (
  <WView style={styles.section}>
    <WText type="heading" accessibilityRole="header">
      {title}
    </WText>
    <WRow style={styles.content}>
      {icon}
      <WView flex style={styles.lines}>
        {children}
      </WView>
    </WRow>
  </WView>
);

/**
 * The phone number is shown as recorded and goes through `localNumber` only for dialling. A
 * missing shop still draws the section.
 */
export const ShopDetail = ({ shop }: { shop: Partial<OrderVendor> | undefined }) => (
  <Section title="SHOP DETAIL" icon={Images.StoreIconApplyVendor}>
    <WText type="name" lines={2}>
      {shop?.storeName}
    </WText>
    <PhoneLine
      label="Shop Contact Number:"
      phone={shop?.phone}
      onPress={() => void dialPhoneCall(localNumber(shop?.phone))}
    />
    <WText type="body" lines={0}>
      {shopAddress(shop?.storeAddress)}
    </WText>
  </Section>
);

interface DeliverySectionProps {
  order: Partial<OrderRecord>;
  /** Offers another address. */
  onChange?: (() => void) | undefined;
}

/**
 * The name is that of the buyer's account, while the phone number belongs to the address, so the
 * two can be of different people. Without `onChange` there is no link, as on the payment page when
 * the address is the seller's.
 */
export const DeliverySection = ({ order, onChange }: DeliverySectionProps) => (
  <Section title="Delivery Address" icon={Images.AddressIconWithMapIcon}>
    <WText type="name" lines={2}>
      {order.userId?.name}
    </WText>
    <WText type="body" lines={0}>
      {order.userAddress?.address_line2}
    </WText>
    <WText type="body">Mobile No.: {order.userAddress?.contactPhone}</WText>
    {onChange && (
      <WTouchable accessibilityRole="link" onPress={onChange} style={styles.change}>
        <WText type="label" color={Colors.primary} style={styles.link}>
          Change
        </WText>
      </WTouchable>
    )}
  </Section>
);

interface GoodsSectionProps {
  order: Partial<OrderRecord>;
  /** What comes on top of the goods. */
  children?: ReactNode;
}

/**
 * The total is the order's own `orderAmount`, not a sum of the rows, and reads "₹ 0" when it is
 * missing, zero or not a number. Children follow below it because they aren't part of it: a total
 * of 500, then shipping of 40 and 540 payable. Rows are keyed by index, as two items can share a
 * name.
 */
export const GoodsSection = ({ order, children }: GoodsSectionProps) => (
  <WView style={styles.section}>
    <WText type="heading" accessibilityRole="header">
      ORDER DETAIL
    </WText>
    {order.productItemList?.map(({ name, price }, index) => (
      <FactLine key={index} label={name} value={amountText(price)} />
    ))}
    <WView style={styles.divider} />
    <FactLine
      type="name"
      label="Total Amount"
      value={Number(order.orderAmount) ? amountText(order.orderAmount) : '₹ 0'}
    />
    {children}
  </WView>
);

const styles = StyleSheet.create({
  section: { gap: Utils.scaleSize(8) },
  content: { gap: Utils.scaleSize(10) },
  lines: { gap: Utils.scaleSize(2) },
  change: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 40 },
  link: { textDecorationLine: 'underline' },
  divider: { height: 1, backgroundColor: Colors.lightGray },
});
