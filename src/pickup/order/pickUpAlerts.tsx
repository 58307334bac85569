/*
 * Turns a status seen on a pick-up order's page into the props of an alert, or into undefined when
 * that status calls for none. Every alert is built from one shared single-button notice, and the
 * failures add an error image and a red button to it. No state is kept and nothing is shown from
 * here, so displaying the alert and acting on its button are left to the caller.
 */
import { AppConstants } from '@/model/constants';
import type { SeenStatus } from '@/state/statuses';
import type { CustomAlertProps } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { WText } from '@/ui/widgets';

const { DELETE, ERROR } = AppConstants;

/** No courier was found in time. */
export const NO_COURIER = 'NoCourier';

interface Answers {
  onClose: () => void;
  /** The order could not be read or changed. */
  onFailure: () => void;
}

/** What the page of a pick-up order says. */
export function pickUpAlert(
  { status, message }: SeenStatus,
  { onClose, onFailure }: Answers,
): CustomAlertProps | undefined {
  const notice = { description: message, isShowSingleBtn: true, onPressSingleClose: onClose };
  // Spread last-wins order matters for everything built on this: the ERROR case puts
  // onPressSingleClose after the spread, so its button runs onFailure in place of the onClose that
  // notice brought along.
  const badNews = {
    ...notice,
    storeAlert: true,
    storeComponent: Images.ErrorImageIcon,
    BtnBackgroundColor: Colors.red,
  };
  switch (status) {
    case ERROR:
      // Of a missing connection the user knows already.
      return message ? { ...badNews, title: 'OOPS', onPressSingleClose: onFailure } : undefined;
    case DELETE:
      return { ...badNews, title: 'CANCELLED' };
    case 'OrderPickedUp':
      return {
        ...notice,
        title: 'PICK UP INITIATED',
        alertType: AppConstants.SUCCESS_TICK,
        BtnBackgroundColor: Colors.primary,
      };
    case NO_COURIER:
      return {
        ...notice,
        title: 'SORRY !',
        storeAlert: true,
        storeComponent: Images.UserPickUpSadSmilyIcon,
        extraComponent: true,
        extraFeild: (
          <>
            <WText type="label" center lines={0}>
              We haven&apos;t found a delivery partner yet.
            </WText>
            <WText type="label" center lines={0}>
              PLEASE WAIT A FEW MINUTES MORE...
            </WText>
          </>
        ),
        BtnBackgroundColor: Colors.primary,
      };
    default:
      return undefined;
  }
}
