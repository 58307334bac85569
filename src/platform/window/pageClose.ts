/** Phones end an app without a word. */
export const watchPageClose = (_listener: () => void) => (): void => undefined;

export { hold as askBeforeClose } from './held';
