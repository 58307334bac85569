export interface WizardFormProps {
  /** Receives the check that marks what the form lacks. */
  onSubmit: (submit: () => void) => void;
}
