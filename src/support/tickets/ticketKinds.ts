/*
 * Describes the two forms for tickets, support and contact, as plain data that TicketForm and
 * TicketActions work from. Each kind ties the common field names to constants of its own slice, so
 * the drafts of the two forms stay apart. It also says what may be left empty, what makes the
 * values wrong and how they map to its API call. A further kind needs no change to the form as
 * long as it uses these fields.
 */
import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { HeldFile } from '@/model/records/files';
import { ApiService } from '@/services/api';
import type { ServerReply } from '@/services/api';
import { Helper } from '@/services/helper';
import type { FieldFor, SliceOf } from '@/state/fields';
import { defineForm, type FormOf } from '@/state/forms';
import type { RequestStatus } from '@/state/requestStatus';
import {
  contactUsSlice,
  supportCenterSlice,
  type ContactUsState,
  type SupportCenterState,
} from '@/state/slices';

/** What people write to the help desk. Not every form asks for all of it. */
export interface TicketValues {
  name: string;
  /**
   * Either ten characters or a number that starts with '+', as isNumber has it.
   */
  mobile: string;
  email: string;
  storeName?: string;
  issueType: string;
  /** Names the issue when none of the types does. */
  otherIssue?: string;
  message: string;
  /**
   * May hold something other than a newly picked file, so isUnsent is asked before it is uploaded
   * or previewed.
   */
  picture: HeldFile;
}

/** What tells one form for tickets from another. */
export interface TicketKind<Fields extends object> {
  slice: SliceOf<Fields>;
  /**
   * This and status are names of fields in the slice, not values. The request writes to them and
   * the form reads them.
   */
  loading: FieldFor<Fields, boolean>;
  status: FieldFor<Fields, RequestStatus>;
  form: FormOf<TicketValues>;
  /**
   * Names that the form may leave empty. Those not listed are required whenever they are asked
   * for.
   */
  optional: readonly (keyof TicketValues)[];
  issueTypes: readonly string[];
  issuePlaceholder: string;
  /** What is wrong with a form that has all it needs. */
  findProblem: (values: TicketValues) => string | undefined;
  /** `picture` is the address of the stored one, or ''. */
  send: (values: TicketValues, picture: string, sender: LoginRecord) => Promise<ServerReply>;
  /**
   * Spread into the props of the success alert, so the keys must be ones that the alert takes.
   */
  thanks: { title: string; description?: string };
}

/**
 * Used both as a choice in supportTicket and as the test in TicketForm that reveals otherIssue.
 * Sharing the constant keeps the two in step.
 */
export const OTHERS = 'Others';

/** An account of another country has its number with the dial code. */
const isNumber = (mobile: string) => mobile.startsWith('+') || mobile.length === 10;

/**
 * The message may be left empty here, since the issue type already says what it is about.
 */
export const supportTicket: TicketKind<SupportCenterState> = {
  slice: supportCenterSlice,
  loading: AppConstants.SUPPORT_CENTER_REQUEST_LOADING,
  status: AppConstants.SUPPORT_CENTER_REQUEST_STATUS,
  form: defineForm(supportCenterSlice, {
    name: AppConstants.SUPPORT_CENTER_FULL_NAME,
    mobile: AppConstants.SUPPORT_CENTER_PHONE_NUMBER,
    email: AppConstants.SUPPORT_CENTER_EMAIL,
    storeName: AppConstants.SUPPORT_CENTER_STORE_NAME,
    issueType: AppConstants.SUPPORT_CENTER_USER_TYPE,
    otherIssue: AppConstants.SUPPORT_CENTER_USER_OTHER_TYPE,
    message: AppConstants.SUPPORT_CENTER_MESSAGE,
    picture: AppConstants.SUPPORT_CENTER_IMAGE,
  }),
  optional: ['message', 'picture'],
  issueTypes: ['Registration', 'Payments', 'Order Payments', 'Deliveries', 'Riri videos', OTHERS],
  issuePlaceholder: 'Select Issue Type',
  findProblem({ mobile, email }) {
    // The number is checked before the email, so with both wrong only the number is reported.
    // '98765' is refused for its 5 characters, while a number that starts with '+' passes at any
    // length.
    if (!isNumber(mobile)) return 'Phone number must be of 10 digit';
    return Helper.validateEmail(email) ? undefined : 'Invalid email';
  },
  // The description carries the other issue, and the message goes separately. An empty picture
  // address spreads to nothing, so the request then has no imageUrl key at all.
  send: (values, picture, { token }) =>
    ApiService.SupportCenterAPi({
      name: values.name,
      email: values.email,
      description: values.otherIssue ?? '',
      issueType: values.issueType,
      mobile: values.mobile,
      message: values.message,
      storeName: values.storeName ?? '',
      ...(picture && { imageUrl: picture }),
      token,
    }),
  thanks: {
    title: 'Thank You',
    description: 'Our team will get back to you within 24 hours',
  },
};

/**
 * This form has no storeName or otherIssue, so TicketForm hides both. Its message is required and
 * is sent as the description, unlike in the support ticket.
 */
export const contactTicket: TicketKind<ContactUsState> = {
  slice: contactUsSlice,
  loading: AppConstants.CONTACT_US_REQUEST_LOADING,
  status: AppConstants.CONTACT_US_REQUEST_STATUS,
  form: defineForm(contactUsSlice, {
    name: AppConstants.CONTACT_US_FULL_NAME,
    mobile: AppConstants.CONTACT_US_PHONE_NUMBER,
    email: AppConstants.CONTACT_US_EMAIL,
    issueType: AppConstants.CONTACT_US_USER_TYPE,
    message: AppConstants.CONTACT_US_MESSAGE,
    picture: AppConstants.CONTACT_US_IMAGE,
  }),
  optional: ['picture'],
  issueTypes: ['Call', 'Riri Event', 'Video', 'Profile', 'Other'],
  issuePlaceholder: 'Issue Type',
  // Takes the same numbers as the support form, but words the refusal in its own way.
  findProblem: ({ mobile }) => (isNumber(mobile) ? undefined : 'Phone number must be 10 digit'),
  // Whoever writes, no token goes with it.
  send: (values, picture) =>
    ApiService.contactusapi({
      name: values.name,
      email: values.email,
      description: values.message,
      issueType: values.issueType,
      mobile: values.mobile,
      ...(picture && { images: picture }),
    }),
  thanks: {
    title:
      'Thank you for your message! Tovi support team will revert back to you as soon as possible.',
  },
};
