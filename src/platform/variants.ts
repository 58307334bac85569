/** Compiles only while each browser variant offers all that its phone variant does. */
type Covers<Browser extends Phone, Phone> = [Browser, Phone];

export type Variants = [
  Covers<typeof import('./AppFrame.web'), typeof import('./AppFrame')>,
  Covers<typeof import('./alerts.web'), typeof import('./alerts')>,
  Covers<typeof import('./backButton.web'), typeof import('./backButton')>,
  Covers<typeof import('./cipher.web'), typeof import('./cipher')>,
  Covers<typeof import('./DateTimeWheel.web'), typeof import('./DateTimeWheel')>,
  Covers<typeof import('./files.web'), typeof import('./files')>,
  Covers<typeof import('./formFile.web'), typeof import('./formFile')>,
  Covers<typeof import('./keyboard.web'), typeof import('./keyboard')>,
  Covers<typeof import('./map/MapView.web'), typeof import('./map/MapView')>,
  Covers<typeof import('./keyboardScroll.web'), typeof import('./keyboardScroll')>,
  Covers<typeof import('./network.web'), typeof import('./network')>,
  Covers<typeof import('./openUrl.web'), typeof import('./openUrl')>,
  Covers<typeof import('./permissions.web'), typeof import('./permissions')>,
  Covers<typeof import('./pictures.web'), typeof import('./pictures')>,
  Covers<typeof import('./position.web'), typeof import('./position')>,
  Covers<typeof import('./RefreshControl.web'), typeof import('./RefreshControl')>,
  Covers<typeof import('./scrollStart.web'), typeof import('./scrollStart')>,
  Covers<typeof import('./notices.web'), typeof import('./notices')>,
  Covers<typeof import('./pushService.web'), typeof import('./pushService')>,
  Covers<typeof import('./secureStorage.web'), typeof import('./secureStorage')>,
  Covers<typeof import('./telemetry.web'), typeof import('./telemetry')>,
  Covers<typeof import('./webView.web'), typeof import('./webView')>,
];
