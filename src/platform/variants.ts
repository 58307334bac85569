/** Compiles only while each browser variant offers all that its phone variant does. */
type Covers<Browser extends Phone, Phone> = [Browser, Phone];

export type Variants = [
  Covers<typeof import('./alerts.web'), typeof import('./alerts')>,
  Covers<typeof import('./cipher.web'), typeof import('./cipher')>,
  Covers<typeof import('./formFile.web'), typeof import('./formFile')>,
  Covers<typeof import('./network.web'), typeof import('./network')>,
];
