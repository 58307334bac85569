import { NavigationContext } from '@react-navigation/native';
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { useContext, useState, type ComponentType } from 'react';
import { useDispatch, useStore } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { useInView, useLayerShown } from '@/services/navigation/useInView';
import type { FieldFor, SliceOf } from '@/state/fields';
import { emptyStatus, type RequestStatus } from '@/state/requestStatus';
import { OnStatus, seenStatus, type SeenStatus } from '@/state/statuses';
import type { AppDispatch } from '@/state/store';

import { CustomAlert, type CustomAlertProps } from './CustomAlert';
import { useLastWords } from './lastWords';

/** The inputs that the shared alerts have in common. */
interface AlertProps {
  isModalVisible?: boolean;
  title?: string;
  description?: string;
  lastWords?: string;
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
  /** Also tells what happens while another page lies above its own. */
  isAboveAll?: boolean;
  isLate?: boolean;
}

/** What most screens show: a failure that has a message. */
export const failureAlert = ({ status, message }: SeenStatus) =>
  status === AppConstants.ERROR && message
    ? { title: AppConstants.OOPS, description: message, isShowSingleBtn: true }
    : undefined;

/** A status that has something to tell. */
interface News<Name, Props> {
  field: Name;
  status: SeenStatus;
  alert: Partial<Props>;
}

interface Telling<Name, Props> {
  isOpen: boolean;
  /** What is open, or was last. */
  shown?: News<Name, Props>;
  waiting: News<Name, Props>[];
}

const NOTHING = { isOpen: false, waiting: [] };

/** What a page reads in parts fails in parts, too: one alert says it for all. */
const isRepeated = (status: SeenStatus, told: { status: SeenStatus }[]) =>
  status.status === AppConstants.ERROR &&
  !status.isOutcome &&
  told.some((one) => isEqual(one.status, status));

/**
 * Opens an alert when a status asks for one, and empties that status when it is closed. Below another
 * page, a call or an earlier alert it waits, and is left out if the status has changed by then; what
 * became of a change is told even if the page closes first. An open alert stays as it is, whatever
 * happens behind it.
 */
export function StatusAlert<Fields extends object, Props extends AlertProps = CustomAlertProps>({
  slice,
  field,
  show: Alert = CustomAlert as ComponentType<Props>,
  alertFor = failureAlert as NonNullable<StatusAlertProps<Fields, Props>['alertFor']>,
  isAboveAll,
  isLate,
}: StatusAlertProps<Fields, Props>) {
  type Name = FieldFor<Fields, RequestStatus>;

  const dispatch = useDispatch<AppDispatch>();
  const store = useStore();
  const page = useContext(NavigationContext);
  const isInView = useInView();
  const mayOpen = useLayerShown(true) || isAboveAll;
  // An alert keeps its texts while it fades out.
  const [{ isOpen, shown, waiting }, setState] = useState<Telling<Name, Props>>(NOTHING);
  const fields = Array.isArray(field) ? field : [field];

  const closing =
    (name: Name, status: SeenStatus): CloseAnd =>
    (act) =>
    () => {
      setState((now) => ({ ...now, isOpen: false }));
      // Another one may have come meanwhile, which still has to be told.
      if (isEqual(seenStatus(slice.read(store.getState() as object), name), status)) {
        dispatch(slice.update({ [name]: emptyStatus() } as Partial<Fields>));
      }
      act?.();
    };

  const hear = (name: Name) => (status: SeenStatus, values: Readonly<Fields>) => {
    const alert = alertFor(status, values, closing(name, status));
    // Back in view, a page reads anew before it could show what waits: that is told all the same.
    if (!alert && !isInView && page?.isFocused()) return;
    setState((now) => {
      const others = now.waiting.filter((one) => one.field !== name);
      const told = now.isOpen && now.shown ? [now.shown, ...others] : others;
      const news = alert && !isRepeated(status, told) ? [{ field: name, status, alert }] : [];
      return open({ ...now, waiting: [...others, ...news] });
    });
  };

  /** The first that waits, if nothing is in its way. */
  const open = (now: Telling<Name, Props>): typeof now => {
    const [next, ...others] = now.waiting;
    if (!mayOpen || now.isOpen || !next) return now;
    return { isOpen: true, shown: next, waiting: others };
  };

  if (mayOpen && !isOpen && waiting.length > 0) setState(open);

  // A question is of no use anywhere else.
  const outcomes = waiting.filter(({ status, alert }) => status.isOutcome && alert.isShowSingleBtn);
  useLastWords(outcomes.map(({ alert }) => alert));

  const alert: Partial<Props> = shown?.alert ?? {};
  const closeAnd: CloseAnd = (act) => () => shown && closing(shown.field, shown.status)(act)();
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
        <OnStatus key={String(name)} slice={slice} field={name} do={hear(name)} isLate={isLate} />
      ))}
      <NavigationContext value={isAboveAll ? undefined : page}>
        <Alert {...(alert as Props)} {...buttons} isModalVisible={isOpen} />
      </NavigationContext>
    </>
  );
}
