/** The settings that the server sends at every start; each may be missing. */
export interface ServerSettings {
  androidVersion?: string;
  iosVersion?: string;
  isHardUpdate?: 'true' | 'false';
  /** Text of the update alert. */
  message?: string;
  androidLink?: string;
  iosLink?: string;

  changeNumberIsDelay?: boolean;
  /** Seconds. */
  changeNumberDelayDuration?: number;
  /** Seconds that the device's position may take. */
  timeout?: number;

  addStoreDemoLink?: string;
  dynamicImages?: { searchPageHowItWorks?: string };
  customerListingSellerEnable?: boolean;
  /** Rupees. */
  freeDeliveryCredit?: number;
  buyerOrderExpiresTime?: number;
  getDeliveryDemoLink?: string;

  /** Rupees. */
  minimumRechargeAmount?: number;
  /** Payment key of the main merchant account. */
  razor_key_id?: string;
  /** Payment key of the second merchant account. */
  razorpay_noddle_key?: string;
  /** Percent. */
  platform_fee_percentage?: number;

  /** The seller pages that open in the web console instead of the app's own screens. */
  showOndcWebView?: {
    showOndcOrderWebView?: boolean;
    showOndcInventoryWebView?: boolean;
    showOndcSettlementWebView?: boolean;
  };

  supportCenterNumber?: string;
  supportCenterWhatsAppNumber?: string;
  faq?: string;
  return?: string;
  delivery?: string;
  disclamer?: string;
  terms?: string;
  privacy?: string;

  hearAboutUsOptions?: string[];
  rewardMessage?: string;
  landingImages?: BannerImage[];
}

export interface BannerImage {
  /** Address of the picture. */
  value?: string;
}

/** Texts that the server words for single screens. */
export interface DynamicMessages {
  customerInitiatedPickup?: {
    needDeliveryMsg?: string;
    placeOrderMsg?: string;
    freeDeliveryBanner?: string;
    helpVideo?: string;
  };
  shopListingPage?: { getDelivery?: string };
}

/** Maintenance applies to one version of the app on each platform. */
export interface MaintenanceStatus {
  maintenanceFlag?: boolean;
  androidVersion?: string;
  iosVersion?: string;
}
