/*
 * Prints the declaration with the seller's details set into it. It keeps no state: a typed number
 * leaves through `onEnrolmentChange`, comes back as `enrolment`, and then shows both in the input
 * and in the first point. The link between them opens the portal where such a number is issued.
 */
import { showAlert } from '@/platform/dialogs/alerts';
import { openAddress } from '@/platform/outside/links';
import { EnvironmentConfig } from '@/services/config';
import { Colors, Images } from '@/ui/assets';
import { TextField } from '@/ui/forms';
import { WText } from '@/ui/widgets';

import { enrolmentInput } from './sellerInputs';

interface DeclarationTextProps {
  owner_name: string;
  store_name: string;
  /**
   * The office line joins four parts with commas: '12', 'MG Road', 'Kerala' and '682001' read "at
   * 12, MG Road, Kerala, 682001".
   */
  house_number: string;
  /**
   * The pickup form's `detail`, not its `street`, though `startWith` fills both from `address2`.
   */
  address_detail: string;
  state: string;
  pincode: string;
  enrolment: string;
  /**
   * The input is controlled, so the parent must store the number and pass it back, or the typing
   * doesn't show.
   */
  onEnrolmentChange: (enrolment: string) => void;
}

/**
 * Read once when the module loads. It is both the link's target and its visible text, so the two
 * can't differ.
 */
const portal = EnvironmentConfig.gst_enrolment_url;

/**
 * A falsy answer from `openAddress` means that the page didn't open, and the seller is told. The
 * press handler doesn't wait for the result.
 */
async function openPortal() {
  if (!(await openAddress(portal))) showAlert({ title: 'Invalid URL' });
}

/**
 * Takes one string. The spaces around a name belong outside the tag, where they stay free of the
 * underline.
 */
const Filled = ({ children }: { children: string }) => (
  <WText type="name" lines={0} style={{ textDecorationLine: 'underline' }}>
    {children}
  </WText>
);

/**
 * A function because the first point quotes the number; with '' it ends in '____'. The place in
 * the array gives the printed number, index 0 being "1. ", so moving a point renumbers the rest.
 * The list never changes length or order between renders, which makes the index a sound key.
 */
const pointsFor = (enrolment: string) => [
  <>
    The business holds a valid enrolment number from the GST common portal:{' '}
    <WText type="name" lines={0}>
      {enrolment || '____'}
    </WText>
  </>,
  'Its turnover in the preceding financial year stayed within the threshold for GST registration (20 lakh or 40 lakh, as applicable).',
  'It makes no inter-state supplies.',
  'It will issue tax invoices for the goods that it sells through the e-commerce platform.',
  'It will promptly inform the platform if its turnover passes the threshold.',
  'It knows that a false declaration or non-compliance with the GST Act may bring penalties under the law.',
];

/** What a seller without a GSTIN declares. */
export const DeclarationText = ({
  owner_name,
  store_name,
  house_number,
  address_detail,
  state,
  pincode,
  enrolment,
  onEnrolmentChange,
}: DeclarationTextProps) => (
  <>
    <WText type="title" center lines={0} accessibilityRole="header">
      NON GST DECLERATION
    </WText>
    <WText type="body" lines={0}>
      I, <Filled>{owner_name}</Filled>, proprietor, partner or director of{' '}
      <Filled>{store_name}</Filled>, declare that the GST enrolment number of the business is:
    </WText>
    <TextField
      {...enrolmentInput}
      value={enrolment}
      onChange={onEnrolmentChange}
      icon={Images.SellerRegistrationGSTIcon}
    />
    <WText type="body" lines={0}>
      {'To Generate Enrolement Number Click Here: '}
      <WText
        type="body"
        lines={0}
        accessibilityRole="link"
        color={Colors.blue}
        onPress={() => void openPortal()}
      >
        {portal}
      </WText>
    </WText>
    <WText type="body" lines={0}>
      {`The business has its registered office at ${house_number}, ${address_detail}, ${state}, ${pincode}, and declares:`}
    </WText>
    {pointsFor(enrolment).map((point, index) => (
      <WText key={index} type="body" lines={0}>
        {`${index + 1}. `}
        {point}
      </WText>
    ))}
    <WText type="body" lines={0}>
      The business undertakes to comply with the GST Act and the rules of the GST authorities, and
      to report every change that affects its eligibility as an unregistered taxpayer.
    </WText>
  </>
);
