/*
 * Describes the town on the map and derives its streets and shops from a table of areas. An area
 * has a postcode and a middle point; `place` takes these, adds a small offset and shapes the
 * result like a record of a map search. The texts and the address parts are built from the same
 * values, so they agree. `regionAt` gives a window of fixed size on the map for a point.
 */
import type { MapRegion, PlaceResult } from '@/model/records/locations';

export const TOWN = { city: 'Sundarpur', state: 'Haryana', country: 'India' };

interface Area {
  pincode: string;
  latitude: number;
  longitude: number;
}

/** The map opens on the Old Bazaar when the phone's position is unknown. */
export const areas = {
  'Old Bazaar': { pincode: '122591', latitude: 28.4232, longitude: 76.8493 },
  'Lake Colony': { pincode: '122592', latitude: 28.4301, longitude: 76.8562 },
  'Station Road': { pincode: '122593', latitude: 28.4166, longitude: 76.8427 },
  /** Far from the other areas: the courier takes more than a seller's wallet covers. */
  'Canal Side': { pincode: '122595', latitude: 28.3932, longitude: 76.8643 },
  /** No courier goes there. */
  'Hill View': { pincode: '122594', latitude: 28.4395, longitude: 76.8399 },
} satisfies Record<string, Area>;

/**
 * `satisfies` checks the table without widening its keys, so this is a union of the five names and
 * a misspelt area doesn't compile.
 */
export type AreaName = keyof typeof areas;

/**
 * Kept by hand beside the areas: Hill View's 122594 is left out, and a new area stays out until
 * its postcode is added.
 */
export const serviceablePincodes = ['122591', '122592', '122593', '122595'];

export const regionAt = (latitude: number, longitude: number): MapRegion => ({
  latitude,
  longitude,
  latitudeDelta: 0.0043,
  longitudeDelta: 0.0034,
});

export interface Place extends PlaceResult {
  place_id: string;
  name: string;
  formatted_address: string;
  geometry: { location: { lat: number; lng: number } };
}

/** Its position is given in hundred-thousandths of a degree from the middle of its area. */
function place(
  name: string,
  areaName: AreaName,
  [north, east]: [number, number],
  phone?: string,
): Place {
  const { pincode, latitude, longitude } = areas[areaName];
  const { city, state, country } = TOWN;
  const components: Record<string, string> = {
    sublocality_level_1: areaName,
    locality: city,
    administrative_area_level_2: 'Jhelani',
    administrative_area_level_1: state,
    country,
    postal_code: pincode,
  };
  // Clock Tower Road, at [180, 120] from 28.4232 and 76.8493, lands at about 28.4250 and 76.8505,
  // with the id `place-clock-tower-road`. The id comes from the name alone, so names must differ
  // even across areas. Without a phone, spreading `undefined` adds neither a number nor a business
  // status.
  return {
    place_id: `place-${name.toLowerCase().replaceAll(' ', '-')}`,
    name,
    structured_formatting: { main_text: name, secondary_text: `${areaName}, ${city}, ${state}` },
    formatted_address: `${name}, ${areaName}, ${city}, ${state} ${pincode}, ${country}`,
    address_components: Object.entries(components).map(([type, value]) => ({
      long_name: value,
      types: [type, 'political'],
    })),
    geometry: { location: { lat: latitude + north / 1e5, lng: longitude + east / 1e5 } },
    ...(phone && { formatted_phone_number: phone, business_status: 'OPERATIONAL' }),
  };
}

/** Streets, and shops that Tovi doesn't have yet. */
export const places: Place[] = [
  place('Mint Lane', 'Old Bazaar', [0, 0]),
  place('Clock Tower Road', 'Old Bazaar', [180, 120]),
  place('Weavers Street', 'Old Bazaar', [-160, 210]),
  place('Lotus Avenue', 'Lake Colony', [0, 0]),
  place('Boat House Road', 'Lake Colony', [240, -130]),
  place('Signal Street', 'Station Road', [0, 0]),
  place('Goods Yard Lane', 'Station Road', [-210, -90]),
  place('Lock Keepers Road', 'Canal Side', [0, 0]),
  place('Pine Terrace', 'Hill View', [0, 0]),
  place('Blue Kettle Bakery', 'Lake Colony', [90, 60], '053000 00001'),
  place('Kiran Cycle Works', 'Station Road', [70, 150], '053000 00002'),
  place('Noor Tailors', 'Old Bazaar', [-60, -140], '053000 00003'),
];
