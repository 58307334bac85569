/** The events of the engagement service, each with the attributes that it may have. */
export interface EngagementEventNames {
  'Riri events': 'Events name';
  'Create New Order': never;
  'onboarding Form': 'Name' | 'email id';
  'Submit order': never;
  'Confirm order': never;
  'Cancel order': never;
  'Initiate pickup': never;
  'Courier assigned': never;
  'Parcel picked up': never;
  'Parcel delivered': never;
  'Add money': never;
  'Pickup placed': 'pickup location';
  'Place order on call': 'Shop name';
  'Place order on whatsapp': 'Shop name';
  'Order Placed': 'Shop name' | 'Products' | 'Price' | 'Used coins';
  'order initiate': 'Parcel details' | 'Shop name' | 'address' | 'Approx Value';
  'Category viewed': 'Category Id' | 'Category Name';
  'Apply for seller': never;
  'Shop information': 'Shop Name' | 'Shop owner name' | 'Shop category';
  /** Ends with how the seller heard of the app. */
  [signup: `Seller signup ${string}`]: never;
  'Seller details': never;
  'Bank Details': never;
  'Seller final submit': never;
}

export type EngagementEvent = {
  [Name in keyof EngagementEventNames]: [
    name: Name,
    attributes?: Partial<Record<EngagementEventNames[Name], string | number | object>>,
  ];
}[keyof EngagementEventNames];
