import { AppConstants } from '@/model/constants';
import { defineForm } from '@/state/forms';
import { eventSlice } from '@/state/slices';

/** The contact that a viewer leaves for the host. */
export const leadForm = defineForm(eventSlice, {
  name: AppConstants.EVENT_FORM_NAME,
  number: AppConstants.EVENT_FORM_NUMBER,
  message: AppConstants.EVENT_FORM_MESSAGE,
});
