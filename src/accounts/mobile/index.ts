import { connect } from 'react-redux';

import { MobileNumberInput } from '@/ui/overlays';

import { checkValidMobileNumber, stopVerification } from './VerifyMobileActions';

export { checkValidMobileNumber, stopVerification } from './VerifyMobileActions';
export { VerifyMobileOtpModal } from './VerifyMobileOtpModal';

/** Opens by the store's `MOBILE_MODAL_IS_VISIBLE`. */
export const MobileNumberPrompt = connect(null, { checkValidMobileNumber, stopVerification })(
  MobileNumberInput,
);
