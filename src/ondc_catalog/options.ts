/*
 * Supplies the choices for the product form's pickers, as label and value pairs. Most are fixed
 * lists built once at load; the units for a variant and the past years depend on an argument.
 * Labels and values can differ: March has the value '03', and a GST rate is a number behind a
 * label with a percent sign. Aqua and Cyan share '#00FFFF', so a search by value finds Aqua first
 * and can't tell which one was picked.
 */
import { range } from 'es-toolkit/math/range';

import type { SelectOption } from '@/model/records/forms';
import { optionsOf } from '@/services/options';

/**
 * Also the test for weight in variantUnitOptions, so a weight unit added here is at once offered
 * for products and variants.
 */
const WeightUnitOptions = optionsOf(['KG', 'GRAMS']);
/**
 * Doubles as the answer of variantUnitOptions for units that are neither 'UNIT' nor a weight.
 */
const VolumeUnitOptions = optionsOf(['LITRE', 'ML']);
/**
 * The full choice for a product. 'UNIT' is in neither of the two smaller lists.
 */
export const QuantityUnitOptions = [
  ...optionsOf(['UNIT']),
  ...WeightUnitOptions,
  ...VolumeUnitOptions,
];

/** The units that a variant can have beside its product's. */
export function variantUnitOptions(productUnit: string) {
  // A product counted in pieces says nothing of weight or volume, so its variants may use every
  // unit.
  if (productUnit === 'UNIT') return QuantityUnitOptions;
  // Keeps a variant in the same kind of measure as its product: 'KG' gives KG and GRAMS, 'ML'
  // gives LITRE and ML. Whatever isn't found among the weights, an empty unit included, ends up
  // with the volumes.
  const isWeight = WeightUnitOptions.some(({ value }) => value === productUnit);
  return isWeight ? WeightUnitOptions : VolumeUnitOptions;
}

/**
 * The values stay numbers, so a rate of 5 is { label: '5%', value: 5 }; comparing one with the
 * text '5' by === fails.
 */
export const GstRateOptions = [0, 5, 12, 18, 28].map((value) => ({ label: `${value}%`, value }));

export const DimensionUnitOptions = optionsOf(['mm', 'cm', 'm']);

/** Two of them have the same value. */
export const ColourOptions: SelectOption[] = [
  { label: 'Red', value: '#FF0000' },
  { label: 'Yellow', value: '#FFFF00' },
  { label: 'Green', value: '#008000' },
  { label: 'Blue', value: '#0000FF' },
  { label: 'Purple', value: '#800080' },
  { label: 'Orange', value: '#FFA500' },
  { label: 'Lime', value: '#00FF00' },
  { label: 'Aqua', value: '#00FFFF' },
  { label: 'Teal', value: '#008080' },
  { label: 'Black', value: '#000000' },
  { label: 'Brown', value: '#A52A2A' },
  { label: 'Peach', value: '#FFDAB9' },
  { label: 'Maroon', value: '#800000' },
  { label: 'Cyan', value: '#00FFFF' },
  { label: 'NavyBlue', value: '#000080' },
  { label: 'Pink', value: '#FF1493' },
];

export const GenderOptions = optionsOf(['Male', 'Female', 'Boy', 'Girl', 'Infant', 'Unisex']);

/**
 * 'All' is an entry like the others; nothing here makes it stand for the rest of the list.
 */
export const SkinTypeOptions = optionsOf([
  'All',
  'Dry Skin',
  'Oily Skin',
  'Normal Skin',
  'Very Dry Skin',
]);

/**
 * All three also occur in PreferenceOptions. The lists are separate, so a change to one doesn't
 * reach the other.
 */
export const ConsciousOptions = optionsOf(['Cruelty Free', 'Vegan', 'Natural']);

/**
 * 'odour, oil control' is a single entry with a comma inside. Splitting a joined text of these at
 * its commas would tear it in two.
 */
export const ConcernOptions = optionsOf([
  'acne blemish',
  'anti ageing',
  'anti pollution',
  'bad breath',
  'blackhead whitehead',
  'brightening',
  'cavity',
  'chapped lip',
  'cleansing',
  'colour protection',
  'cuticle care',
  'dandruff',
  'dark spot pigmentation',
  'dry frizzy hair',
  'dryness',
  'dullness',
  'fine lines wrinkle',
  'firming',
  'hair fall thinning',
  'heat protection',
  'hydration',
  'menstrual cycle',
  'odour, oil control',
  'plaque',
  'pores',
  'product build up',
  'soap free',
  'split end',
  'stretch mark',
  'sun protection',
  'tan removal',
  'tangled hair',
  'under eye',
  'uneven skin tone',
  'waterproof',
]);

/**
 * Some entries, such as 'Soap Free' and 'Sun Protection', are in ConcernOptions in lower case, so
 * an exact comparison across the two lists fails.
 */
export const PreferenceOptions = optionsOf([
  'Alcohol Free',
  'Allergy Free',
  'Ammonia Free',
  'Animal Hair',
  'Anti Inflammatory',
  'Anti Oxidants',
  'Clinically Proven',
  'Collagen',
  'Cruelty Free',
  'Dermatologically Tested',
  'Formaldehyde Free',
  'Fragrance free',
  'Gluten Free',
  'Halal Certified',
  'Herbal',
  'Hyaluronic Acid',
  'Hypoallergenic',
  'Mineral Oil Free',
  'Natural',
  'Niacinamide',
  'Nun Comedogenic',
  'Nun Vegetarian',
  'Nut Free',
  'Oil Free',
  'Ophthalmologically Tested',
  'Organic',
  'Paba Free',
  'Paraben Free',
  'Paraffin Free',
  'Petrochemical Free',
  'Propleyne Free',
  'Pthalate Free',
  'Salicylic Acid',
  'Silicone Free',
  'Sls Free',
  'Soap Free',
  'Squalane',
  'Sulphate Free',
  'Sun Protection',
  'Synthetic',
  'Synthetic Color Free',
  'Vegan',
  'Vegetarian',
  'Vitamin A',
  'Vitamin C',
  'Vitamin E',
  'Water Resistat',
  'Water Proof',
  'Waterless',
]);

/**
 * Mostly lower case, but 'EVA', 'PU' and 'PVC' are capitals, which matters when a stored value is
 * compared exactly.
 */
export const MaterialOptions = optionsOf([
  'alpha',
  'acetate',
  'acrylic',
  'acrylonitrile',
  'aluminium',
  'battery',
  'brass',
  'canvas',
  'carbon',
  'cellulose',
  'cork',
  'cotton',
  'elastane',
  'elastodiene',
  'elastolefin',
  'ethylene',
  'EVA',
  'expanded',
  'faux leather',
  'foamed',
  'glass',
  'grey',
  'iron',
  'jute',
  'leather',
  'linen',
  'lycra',
  'lyocell',
  'mesh',
  'modal',
  'nubuck',
  'nylon',
  'polyamide',
  'polycarbonate',
  'polyester',
  'polyethylene',
  'polymethylpentene',
  'polyoxymethylene',
  'polypropylene',
  'polyurethane',
  'polyvinyl',
  'PU',
  'PVC',
  'rayon',
  'rice',
  'rubber',
  'sand',
  'silicon',
  'silk',
  'stainless',
  'steel',
  'styrene',
  'suede',
  'synthetic',
  'textile',
  'thermo',
  'thermoplastic',
  'tritan',
  'velvet',
  'viscose',
  'water',
  'wood',
  'wool',
  'zinc',
]);

/** The values are what dates are sent with. */
export const MonthOptions: SelectOption[] = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
].map((label, index) => ({ label, value: String(index + 1).padStart(2, '0') }));

/**
 * Both ends are included. range() leaves its end out, hence the + 1: years(2024, 2030) gives seven
 * options, from 2024 to 2030.
 */
const years = (first: number, last: number): SelectOption<number>[] =>
  range(first, last + 1).map((year) => ({ label: String(year), value: year }));

/** Something can have been made up to the current year. */
export const pastYearOptions = (thisYear: number) => years(2020, thisYear);

/**
 * Both ends are fixed, so unlike pastYearOptions this list doesn't depend on the current year.
 */
export const FutureYearOptions = years(2024, 2030);
