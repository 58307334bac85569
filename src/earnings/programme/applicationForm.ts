import { INDIA } from '@/services/typedNumbers';
import { AppConstants } from '@/state/constants';
import { defineForm, type ValuesOf } from '@/state/forms';
import type { BuddyApplication, BuddyApplicationStatus } from '@/state/records/earnings';
import { toviBuddySlice } from '@/state/slices';
import type { FormErrors } from '@/ui/forms';

export const applicationForm = defineForm(toviBuddySlice, {
  name: AppConstants.TOVI_BUDDY_FULL_NAME,
  phone: AppConstants.TOVI_BUDDY_PHONE_NUMBER,
  instagram: AppConstants.TOVI_BUDDY_INSTAGRAM,
  facebook: AppConstants.TOVI_BUDDY_FACEBOOK,
  youtube: AppConstants.TOVI_BUDDY_YOUTUBE,
  reason: AppConstants.TOVI_BUDDY_MESSAGE,
});

export type ApplicationValues = ValuesOf<typeof applicationForm>;

const MOBILE_LENGTH = 10;

const required = ['name', 'phone', 'instagram', 'reason'] as const;

export function findApplicationErrors(values: ApplicationValues): FormErrors<ApplicationValues> {
  const { phone, instagram } = values;
  const missing = required.filter((name) => !values[name]).map((name) => [name, 'Required']);
  if (phone && phone.length < MOBILE_LENGTH) missing.push(['phone', 'Mobile number is not valid.']);
  if (missing.length) return Object.fromEntries(missing) as FormErrors<ApplicationValues>;
  return /https?:\/\/\S/.test(instagram) ? {} : { instagram: 'Please enter a valid url' };
}

export const withoutDialCode = (phone = '') => phone.replace(INDIA.dial_code, '');

/** What the server gets of the form. */
export const applicationOf = (values: ApplicationValues): BuddyApplication => ({
  name: values.name,
  phone: values.phone.length === MOBILE_LENGTH ? INDIA.dial_code + values.phone : values.phone,
  socialMedia: {
    igLink: values.instagram,
    ...(values.facebook && { fbLink: values.facebook }),
    ...(values.youtube && { youtubeLink: values.youtube }),
  },
  description: values.reason,
});

/** What a rejected application brings to the next one: all but the reason. */
export const valuesOf = ({ name, phone, socialMedia }: BuddyApplicationStatus) => ({
  name: name ?? '',
  phone: withoutDialCode(phone),
  instagram: socialMedia?.igLink ?? '',
  facebook: socialMedia?.fbLink ?? '',
  youtube: socialMedia?.youtubeLink ?? '',
});
