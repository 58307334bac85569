export type DialogName =
  | 'detail'
  | 'cancellation'
  | 'partialCancellation'
  | 'pictures'
  | 'deliveryChoice'
  | 'deliveryConfirmation'
  | 'shortWallet'
  | 'networkNotice'
  | 'returnReason'
  | 'proof'
  | 'courier';

/** What the dialogs of an order get to lead from one to the next. */
export interface DialogProps {
  /** The uppermost last. */
  open: readonly DialogName[];
  /** Opens these, and closes all others. */
  show: (...names: DialogName[]) => void;
  close: (...names: DialogName[]) => void;
  /** The result tells a late answer whether a dialog is still open, and on the same order. */
  watch: (name: DialogName) => () => boolean;
  /** Something has changed that the list of orders shows. */
  onChanged: () => void;
}
