/*
 * Defines the form of the buddy application, its checks, and its translation to and from the
 * server's record. `applicationOf` turns form values into what is sent, and `valuesOf` turns a
 * rejected application back into form values. The two mirror each other in the dial code and the
 * social links, so a change to one mostly concerns the other.
 */
import { AppConstants } from '@/model/constants';
import type { BuddyApplication, BuddyApplicationStatus } from '@/model/records/earnings';
import { INDIA, withoutDialCode } from '@/services/typedNumbers';
import { defineForm, type ValuesOf } from '@/state/forms';
import { toviBuddySlice } from '@/state/slices';
import { findMissing, mobileError, type FormErrors } from '@/ui/forms';

export const applicationForm = defineForm(toviBuddySlice, {
  name: AppConstants.TOVI_BUDDY_FULL_NAME,
  phone: AppConstants.TOVI_BUDDY_PHONE_NUMBER,
  instagram: AppConstants.TOVI_BUDDY_INSTAGRAM,
  facebook: AppConstants.TOVI_BUDDY_FACEBOOK,
  youtube: AppConstants.TOVI_BUDDY_YOUTUBE,
  reason: AppConstants.TOVI_BUDDY_MESSAGE,
});

export type ApplicationValues = ValuesOf<typeof applicationForm>;

/**
 * `applicationOf` puts the dial code before a number of exactly this length. One of 12 characters
 * goes out as it is.
 */
const MOBILE_LENGTH = 10;

/** The number that the form began with, `known`, passes as it is. */
export function findApplicationErrors(
  values: ApplicationValues,
  known?: string,
): FormErrors<ApplicationValues> {
  const { phone, instagram } = values;
  // An empty phone is left to `findMissing`; were it counted as wrong here, the later spread would
  // replace that message.
  const isWrong = phone && phone !== known && mobileError(phone);
  const errors = {
    ...findMissing(values, ['name', 'phone', 'instagram', 'reason']),
    ...(isWrong && { phone: 'Mobile number is not valid.' }),
  };
  // The link is looked at only when nothing else is wrong, so an empty one is reported as missing
  // and not as invalid.
  if (Object.keys(errors).length) return errors;
  // Asks for a lower-case http or https scheme with at least one character right after the
  // slashes. A bare account name fails, and so does a scheme alone. The other two links are
  // optional and are not checked.
  return /https?:\/\/\S/.test(instagram) ? {} : { instagram: 'Please enter a valid url' };
}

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
