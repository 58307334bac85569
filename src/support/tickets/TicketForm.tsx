/*
 * Draws a ticket form for whichever kind it is given and shows how the sending went. On mount it
 * fills in the sender from the account, and the typed values live in the kind's slice. A submit
 * passes two gates: the form's own check for missing fields, then the kind's findProblem inside
 * sendTicket. The outcome comes back through the status field and opens an alert.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { RouteParams } from '@/services/navigation';
import { optionsOf } from '@/services/options';
import { INDIA } from '@/services/typedNumbers';
import { Utils } from '@/services/utils';
import type { SeenStatus } from '@/state/statuses';
import type { AppDispatch } from '@/state/store';
import { InvoiceAlert, StatusAlert } from '@/ui/alerts';
import { Images, Strings } from '@/ui/assets';
import {
  ChoiceField,
  emailInput,
  findMissing,
  Form,
  mobileInput,
  TextField,
  type FormHandle,
} from '@/ui/forms';
import { MainButton, WView } from '@/ui/widgets';

import { Screenshot } from './Screenshot';
import { sendTicket, startTicket } from './TicketActions';
import { OTHERS, type TicketKind, type TicketValues } from './ticketKinds';

/** Writes to the help desk. */
export function TicketForm<Fields extends object>({ kind }: { kind: TicketKind<Fields> }) {
  const { slice, form, issueTypes, optional, thanks } = kind;
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation<StackNavigationProp<RouteParams>>();
  // The slice and its field names come with the kind, so the state can only be typed as object
  // here, and the value needs a cast.
  const isSending = useSelector((state: object) => slice.read(state)[kind.loading] as boolean);
  // Selected apart from the form because isAsked needs it on each render to show or hide the field
  // for another issue.
  const issueType = useSelector((state: object) => form.read(state).issueType);
  // Is null until the form has mounted. It gives submit a way to run the form's check.
  const handle = useRef<FormHandle>(null);

  // Runs on mount and again when kind is another object. The kinds are module constants, so
  // ordinary renders don't repeat it. A kind built anew on each render would keep overwriting the
  // name, number and email that somebody has typed.
  useEffect(() => {
    dispatch(startTicket(kind));
  }, [dispatch, kind]);

  // A field must belong to the form, and otherIssue also needs the issue type 'Others'. On the
  // support form 'Payments' hides it and 'Others' shows it. The contact form doesn't have the
  // field, so it never appears there.
  const isAsked = (name: keyof TicketValues) =>
    form.names.includes(name) && (name !== 'otherIssue' || issueType === OTHERS);

  // A field is required when it is asked for and not optional. For support with 'Payments' that is
  // name, mobile, email, storeName and issueType; choosing 'Others' adds otherIssue. A hidden
  // field is left out, or it would block the submit with nothing to fill in.
  const errorsOf = (values: TicketValues) =>
    findMissing(
      values,
      form.names.filter((name) => isAsked(name) && !optional.includes(name)),
    );

  const submit = () => {
    Keyboard.dismiss();
    // Without a mounted form the check gives undefined, and nothing is sent. sendTicket takes no
    // values, because it reads them from the store itself.
    if (handle.current?.check()) dispatch(sendTicket(kind));
  };

  // Turns a status into the props of the alert, and undefined means that there is none to show.
  const outcomeOf = ({ status, message }: SeenStatus) => {
    if (status === AppConstants.SUCCESS) {
      // A success shows the kind's own thanks, not the message of the status. Closing that alert
      // leaves the form for the shop.
      const openShop = () => navigation.popTo('Shop');
      return { ...singleButton, ...thanks, isSuccess: true, onPressSingleClose: openShop };
    }
    // Both a refusal by findProblem and a failed request come here with their text, which becomes
    // the title. This alert has no close handler of its own, so the page stays and the ticket can
    // be corrected.
    return message ? { ...singleButton, isFailed: true, title: message } : undefined;
  };

  return (
    <>
      <WView style={styles.form}>
        <Form ref={handle} of={form} errorsOf={errorsOf}>
          {(field) => (
            <>
              <TextField
                {...field('name')}
                icon={Images.UserAvatarSmallIcon}
                placeholder={Strings.full_name}
                autoCapitalize="words"
              />
              <TextField
                {...field('mobile')}
                {...mobileInput()}
                icon={Images.CallIconApplyVendor}
                isCountryPicker={!field('mobile').value.startsWith('+')}
                selectedCountry={INDIA.dial_code}
                placeholder="Mobile Number"
              />
              <TextField
                {...field('email')}
                {...emailInput}
                icon={Images.EmailIcon}
                placeholder="Email Address"
              />
              {isAsked('storeName') && (
                <TextField
                  {...field('storeName')}
                  icon={Images.StoreIconSellerZoneIcon}
                  placeholder="Shop Name"
                />
              )}
              <ChoiceField
                {...field('issueType')}
                options={optionsOf(issueTypes)}
                placeholder={kind.issuePlaceholder}
                problem={Strings.required_message}
              />
              {isAsked('otherIssue') && (
                <TextField {...field('otherIssue')} is_icon={false} placeholder="Enter issue" />
              )}
              <TextField
                {...field('message')}
                icon={Images.InfoIcon}
                placeholder={Strings.message_placeholder}
                isMultiple
              />
              <Screenshot {...field('picture')} />
            </>
          )}
        </Form>
        <MainButton label={Strings.submit} onPress={submit} isLoading={isSending} />
      </WView>
      <StatusAlert slice={slice} field={kind.status} show={InvoiceAlert} alertFor={outcomeOf} />
    </>
  );
}

/**
 * Spread first in both outcomes, so later props could override it.
 */
const singleButton = { isShowSingleBtn: true, singleBtnTxt: AppConstants.OK };

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(16) },
});
