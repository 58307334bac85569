/** A point on the map and how much of the map is shown with it; '' is a missing coordinate. */
export interface MapRegion {
  latitude: number | '';
  longitude: number | '';
  latitudeDelta: number;
  longitudeDelta: number;
}

/** As the servers send it. */
export type Coordinate = number | string;

/** A region that came back from the servers. */
export type StoredRegion = Partial<Record<keyof MapRegion, Coordinate>>;

/** A place as the maps services describe it. */
export interface PlaceResult {
  place_id?: string;
  /** In suggestions only. */
  structured_formatting?: { main_text?: string; secondary_text?: string };
  name?: string;
  formatted_address?: string;
  address_components?: { long_name: string; types: string[] }[];
  geometry?: { location: { lat: number; lng: number } };
  formatted_phone_number?: string;
  /** Set for businesses only. */
  business_status?: string;
}

/** Where a shop is, and who hands over its parcels. */
export interface StoreAddress {
  /** House or shop number. */
  address1?: string;
  address2?: string;
  /** The landmark. */
  nearBy?: string;
  city?: string;
  state?: string;
  pincode?: number | string;
  country?: string;
  latitude?: Coordinate;
  longitude?: Coordinate;
  contactPersonName?: string;
  contactPersonMobile?: string;
}

interface AddressFields {
  contactName?: string;
  contactPhone?: string;
  /** Flat, house and street. */
  address_line1?: string;
  /** The formatted address of the point on the map. */
  address_line2?: string;
  landmark?: string;
  city?: string;
  state?: string;
  zipcode?: number | string;
}

/** An entry of the buyer's address book; its phone number begins with "+91". */
export interface SavedAddress extends AddressFields {
  _id: string;
  /** The label in capitals: "HOME", "WORK", "OTHER" or the buyer's own. */
  tag?: string;
  region?: StoredRegion;
  /** "Default" for the one default entry, "Delete" for a removed one. */
  status?: string;
}

/** An address put together on the phone, before it is saved, sent or given to a shop. */
export interface AddressDraft extends AddressFields {
  address_title?: string;
  /** "Shop" when it was made from a shop's stored address. */
  addressType?: string;
  region?: MapRegion;
  latitude?: Coordinate;
  longitude?: Coordinate;
}

/** The flat address inside orders and call messages. */
export interface DeliveryAddress extends AddressFields {
  latitude?: Coordinate;
  longitude?: Coordinate;
  /** The label in orders. */
  addressType?: string;
  /** The label in call messages and saved addresses. */
  tag?: string;
  /** The position, while an order is put together. */
  region?: StoredRegion;
}
