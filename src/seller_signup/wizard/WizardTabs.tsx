/*
 * Draws the wizard's three step tabs, each with the icon that fits whether it is the open one.
 */
import type { ComponentProps } from 'react';

import { Images } from '@/ui/assets';
import { StepTabs } from '@/ui/widgets';

/**
 * The position is the tab's number, compared with props.active: with active at 1, only 'Seller
 * Details' gets its active icon.
 */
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

type WizardTabsProps = Omit<ComponentProps<typeof StepTabs>, 'steps'>;

export const WizardTabs = (props: WizardTabsProps) => (
  <StepTabs
    {...props}
    steps={tabs.map(({ title, active, inactive }, index) => ({
      title,
      icon: index === props.active ? active : inactive,
    }))}
  />
);
