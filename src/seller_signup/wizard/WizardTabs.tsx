import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

const tabs = [
  {
    title: 'Shop Details',
    active: Images.SellerRegistrationStoreActiveIcon,
    inactive: Images.SellerRegistrationStoreInActiveIcon,
  },
  {
    title: 'Seller Details',
    active: Images.SellerRegistrationSellerActiveIcon,
    inactive: Images.SellerRegistrationSellerInActiveIcon,
  },
  {
    title: 'Bank Details',
    active: Images.SellerRegistrationBankActiveIcon,
    inactive: Images.SellerRegistrationBankInActiveIcon,
  },
];

interface WizardTabsProps {
  active: number;
  isOpen: (index: number) => boolean;
  onPress: (index: number) => void;
}

/** Shows how far the wizard is, and leads back to what is filled in. */
export const WizardTabs = ({ active, isOpen, onPress }: WizardTabsProps) => (
  <WRow accessibilityRole="tablist" style={styles.tabs}>
    {tabs.map((tab, index) => {
      const isActive = index === active;
      return (
        <WTouchable
          key={tab.title}
          flex
          dial={5}
          accessibilityRole="tab"
          accessibilityLabel={tab.title}
          selected={isActive}
          disabled={!isOpen(index)}
          onPress={() => onPress(index)}
          style={[styles.tab, isActive && styles.active]}
        >
          {isActive ? tab.active : tab.inactive}
          <WText type="label" center lines={2} color={isActive ? Colors.primary : Colors.gray}>
            {tab.title}
          </WText>
        </WTouchable>
      );
    })}
  </WRow>
);

const styles = StyleSheet.create({
  tabs: {
    paddingHorizontal: Utils.scaleSize(8),
    borderBottomWidth: 1,
    borderColor: Colors.lighterGray,
    backgroundColor: Colors.white,
  },
  tab: {
    gap: 4,
    paddingVertical: Utils.scaleSize(8),
    borderBottomWidth: 3,
    borderColor: Colors.transparent,
  },
  active: { borderColor: Colors.green },
});
