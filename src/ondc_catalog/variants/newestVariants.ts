import { isEqual } from 'es-toolkit/predicate/isEqual';

import type { ONDCCatalogVariant } from '@/model/records/ondcCatalog';
import { says } from '@/services/storedTexts';
import { withNews, type Units } from '@/state/news';

type Variants = ONDCCatalogVariant[];

const units: Units<ONDCCatalogVariant> = [
  ['price', 'discountedPrice'],
  ['weight', 'weightUnit'],
];

const find = (variants: Variants, id: string | undefined) =>
  id ? variants.find(({ _id }) => _id === id) : undefined;

/**
 * A product's variants as they are to be saved. `former` are those that the form began with, `now` those
 * that are stored by now: what another device has changed, added or deleted stays so, but for what was
 * edited on the form.
 */
export function newestVariants(held: Variants, former: Variants, now: Variants): Variants {
  const added = new Set(now.filter(({ _id }) => !find(former, _id)));
  const kept = held.flatMap((variant) => {
    const before = find(former, variant._id);
    const stored = before && find(now, variant._id);
    if (stored) return withNews(variant, { former: before, now: stored, units });
    if (isEqual(variant, before)) return [];
    // An earlier press can have made it, though nobody said so.
    const made = [...added].find((one) =>
      says(one, variant, ['productId', 'weight', 'weightUnit']),
    );
    if (made) added.delete(made);
    return { ...made, ...variant, _id: made?._id };
  });
  return [...kept, ...added];
}
