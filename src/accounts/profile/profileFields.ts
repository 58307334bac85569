/*
 * Maps the names that the profile form uses to their places in the edit-profile slice.
 * `ProfileForm` reads its values through this map and hands it to `Form`, so the two agree on
 * which field is which.
 */
import { AppConstants } from '@/model/constants';
import { defineForm, type ValuesOf } from '@/state/forms';
import { editProfileSlice } from '@/state/slices';
import type { FieldsOf } from '@/ui/forms';

/** The signed-in user's own profile. */
export const profileForm = defineForm(editProfileSlice, {
  photo: AppConstants.EDIT_PROFILE_PHOTO,
  name: AppConstants.EDIT_PROFILE_NAME,
  email: AppConstants.EDIT_PROFILE_EMAIL,
  countryCode: AppConstants.EDIT_PROFILE_COUNTRY_CODE,
  number: AppConstants.EDIT_PROFILE_PHONE_NUMBER,
  userName: AppConstants.EDIT_PROFILE_USERNAME,
  dob: AppConstants.EDIT_PROFILE_DOB,
  gender: AppConstants.EDIT_PROFILE_GENDER_STATUS,
});

/**
 * Both types follow from the map above, so a field added there appears in them by itself.
 */
export type ProfileValues = ValuesOf<typeof profileForm>;
export type ProfileFields = FieldsOf<ProfileValues>;
