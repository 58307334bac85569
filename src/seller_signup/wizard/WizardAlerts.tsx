/*
 * Turns the wizard's request status in the store into the alert that is shown. StatusAlert is
 * given the slice, the field and alertFor, which picks texts and buttons by status; whatever it
 * doesn't know goes to failureAlert. Statuses get there through publish(), for one, so the wizard
 * needs no direct call to this component. The alerts' buttons lead on: to the sign-in, out of the
 * session, or to the seller's home.
 */
import { CommonActions } from '@react-navigation/native';
import { useDispatch } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ScreenProps } from '@/services/navigation';
import { logout } from '@/session/signOut';
import { sellerProfileLoginSlice, type SellerProfileLoginState } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { AppDispatch } from '@/state/store';
import { failureAlert, StatusAlert, type CustomAlertProps } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';

import { convertSellerToUser, SKIPPED } from '../SellerProfileActions';
import { ListedSellerWelcome } from './ListedSellerWelcome';
import { WELCOME } from './wizardStatus';

const { CANCEL, LOGOUT, OK, SUCCESS } = AppConstants;

interface WizardAlertsProps {
  /** Opened by somebody who is a seller already. */
  isSellers: boolean;
  navigation: ScreenProps<'SellerStoreInfoProfile'>['navigation'];
}

/** What the wizard asks and tells. */
export function WizardAlerts({ isSellers, navigation }: WizardAlertsProps) {
  const dispatch = useDispatch<AppDispatch>();

  // Leaves only if the conversion gave a truthy result; otherwise the wizard stays where it is.
  // The reset makes the sign-in the sole route, so that there is no way back into the wizard.
  const becomeBuyer = async () => {
    if (!(await dispatch(convertSellerToUser()))) return;
    navigation.reset({ index: 0, routes: [{ name: 'SigninScreen' }] });
  };

  // The tabs are named, too: a new seller's have not been on the screen yet.
  const openHome = () =>
    navigation.dispatch(
      CommonActions.navigate('SellerAppBottomBar', {
        screen: 'HomeTab',
        params: { screen: 'SellerDashBoard' },
      }),
    );

  const alertFor = (
    seen: SeenStatus,
    fields: Readonly<SellerProfileLoginState>,
  ): CustomAlertProps | undefined => {
    // Somebody who came through the vendor application counts as new even if the wizard was opened
    // as a seller's.
    const isNewSeller =
      !isSellers || fields[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_FROM_BECOME_VENDOR];
    switch (seen.status) {
      case CANCEL:
        return {
          alertType: CANCEL,
          title: 'CANCEL SELLER REQUEST?',
          description:
            'Your seller account will be converted to user account. Your entered details will be lost.',
          onPressProceed: () => void becomeBuyer(),
        };
      case LOGOUT:
        return {
          isLogoutAlert: true,
          title: 'LOG OUT OF TOVI?',
          proceedText: LOGOUT,
          onPressProceed: () => void dispatch(logout(true)),
        };
      case WELCOME:
        return {
          storeAlert: true,
          storeComponent: Images.ToviBlueIcon,
          description: 'WELCOME TO TOVI ZAVU!',
          extraComponent: true,
          extraFeild: <ListedSellerWelcome />,
          isShowSingleBtn: true,
          BtnBackgroundColor: Colors.primary,
        };
      case SUCCESS:
        return {
          title: 'DOCUMENTS SUBMITTED SUCCESSFULLY!',
          description: 'Your shop will be live shortly!',
          isShowSingleBtn: true,
          onPressSingleClose: openHome,
        };
      // Differs from SUCCESS in its text and button: a new seller reads 'LOGIN AS SELLER' on a
      // button of 70% width, others read OK at the default width. Both lead to the same home.
      case SKIPPED:
        return {
          description: 'Documents Submitted Successfully !',
          isShowSingleBtn: true,
          singleBtnTxt: isNewSeller ? 'LOGIN AS SELLER' : OK,
          btnWidth: isNewSeller ? '70%' : undefined,
          onPressSingleClose: openHome,
        };
      // Takes in the ERROR that the wizard publishes with a message, such as 'Area Not
      // Serviceable'.
      default:
        return failureAlert(seen);
    }
  };
  return (
    <StatusAlert
      slice={sellerProfileLoginSlice}
      field={AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_STATUS}
      alertFor={alertFor}
    />
  );
}
