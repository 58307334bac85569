import { NavigationContext } from '@react-navigation/native';
import { useContext, useState, type ComponentType } from 'react';
import { useDispatch } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { FieldFor, SliceOf } from '@/state/fields';
import { emptyStatus, type RequestStatus } from '@/state/requestStatus';
import { OnStatus, type SeenStatus } from '@/state/statuses';
import type { AppDispatch } from '@/state/store';

import { CustomAlert, type CustomAlertProps } from './CustomAlert';

/** The inputs that the shared alerts have in common. */
interface AlertProps {
  isModalVisible?: boolean;
  title?: string;
  description?: string;
  isShowSingleBtn?: boolean;
  onPressSingleClose?: () => void;
  onPressProceed?: () => void;
  OnPressDiscard?: () => void;
  /** The cross, by its name in each alert. */
  handdleCrossCloseBtn?: () => void;
  closeModal?: () => void;
}

/** Makes what a control of an alert does: it closes the alert before it acts. */
export type CloseAnd = (act?: () => void) => () => void;

interface StatusAlertProps<Fields extends object, Props extends AlertProps> {
  slice: SliceOf<Fields>;
  /** The status, or those of several operations that share the alert. */
  field: FieldFor<Fields, RequestStatus> | FieldFor<Fields, RequestStatus>[];
  /** `CustomAlert`, if not another. */
  show?: ComponentType<Props>;
  /**
   * What the alert says of a status, if anything. Its buttons close it before they act; controls in
   * its content do so by `closeAnd`.
   */
  alertFor?: (
    status: SeenStatus,
    fields: Readonly<Fields>,
    closeAnd: CloseAnd,
  ) => Partial<NoInfer<Props>> | undefined;
  /** Also tells what happens while another page lies above its own, or only some of it. */
  isAboveAll?: boolean | ((status: SeenStatus) => boolean);
  isLate?: boolean;
}

/** What most screens show: a failure that has a message. */
export const failureAlert = ({ status, message }: SeenStatus) =>
  status === AppConstants.ERROR && message
    ? { title: AppConstants.OOPS, description: message, isShowSingleBtn: true }
    : undefined;

/**
 * Opens an alert when a status asks for one while its page is in view, and empties the status when it
 * is closed. An open alert stays as it is, whatever happens behind it.
 */
export function StatusAlert<Fields extends object, Props extends AlertProps = CustomAlertProps>({
  slice,
  field,
  show: Alert = CustomAlert as ComponentType<Props>,
  alertFor = failureAlert as NonNullable<StatusAlertProps<Fields, Props>['alertFor']>,
  isAboveAll,
  isLate,
}: StatusAlertProps<Fields, Props>) {
  const dispatch = useDispatch<AppDispatch>();
  const page = useContext(NavigationContext);
  const [{ isOpen, alert }, setShown] = useState<{ isOpen: boolean; alert: Partial<Props> }>({
    isOpen: false,
    alert: {},
  });
  const fields = Array.isArray(field) ? field : [field];

  const open = (status: SeenStatus, values: Readonly<Fields>) => {
    const mayBeAbove = typeof isAboveAll === 'function' ? isAboveAll(status) : isAboveAll;
    if (!mayBeAbove && page?.isFocused() === false) return;
    const asked = alertFor(status, values, closeAnd);
    if (asked) setShown((shown) => (shown.isOpen ? shown : { isOpen: true, alert: asked }));
  };

  const closeAnd: CloseAnd = (act) => () => {
    // The alert keeps its texts while it fades out.
    setShown((shown) => ({ ...shown, isOpen: false }));
    const emptied = Object.fromEntries(fields.map((name) => [name, emptyStatus()]));
    dispatch(slice.update(emptied as Partial<Fields>));
    act?.();
  };

  const buttons: AlertProps = {
    onPressSingleClose: closeAnd(alert.onPressSingleClose),
    onPressProceed: closeAnd(alert.onPressProceed),
    // A tap beside an alert presses its discard button, where it has one.
    OnPressDiscard: alert.isShowSingleBtn ? undefined : closeAnd(alert.OnPressDiscard),
    handdleCrossCloseBtn: closeAnd(alert.handdleCrossCloseBtn),
    closeModal: closeAnd(alert.closeModal),
  };

  return (
    <>
      {fields.map((name) => (
        <OnStatus key={String(name)} slice={slice} field={name} do={open} isLate={isLate} />
      ))}
      <NavigationContext value={isAboveAll ? undefined : page}>
        <Alert {...(alert as Props)} {...buttons} isModalVisible={isOpen} />
      </NavigationContext>
    </>
  );
}
