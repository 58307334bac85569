/** Compiles only while each variant for one platform offers all that the common one does. */
type Covers<Variant extends Common, Common> = [Variant, Common];

/**
 * Exists for the compiler alone: `typeof import` takes a module's type and loads nothing. In each
 * pair the platform's variant stands first and the common module second; swapped, the check would
 * let a variant lack exports. A variant may offer more than the common module, but an export that
 * is absent or of an incompatible type stops the compilation at its pair. Exported types are no
 * part of a `typeof import`, so just the values are compared. `callScreen` has two pairs, as each
 * variant is held against the common module by itself. This list checks no variant that has no
 * pair here.
 */
export type Variants = [
  Covers<typeof import('./window/AppFrame.web'), typeof import('./window/AppFrame')>,
  Covers<typeof import('./dialogs/alerts.web'), typeof import('./dialogs/alerts')>,
  Covers<typeof import('./window/backButton.web'), typeof import('./window/backButton')>,
  Covers<typeof import('./call/callScreen.android'), typeof import('./call/callScreen')>,
  Covers<typeof import('./call/callScreen.web'), typeof import('./call/callScreen')>,
  Covers<typeof import('./call/holdCall.web'), typeof import('./call/holdCall')>,
  Covers<typeof import('./storage/cipher.web'), typeof import('./storage/cipher')>,
  Covers<typeof import('./contacts/contacts.web'), typeof import('./contacts/contacts')>,
  Covers<typeof import('./inputs/DateTimeWheel.web'), typeof import('./inputs/DateTimeWheel')>,
  Covers<typeof import('./storage/files.web'), typeof import('./storage/files')>,
  Covers<typeof import('./drawing/fontFaces.web'), typeof import('./drawing/fontFaces')>,
  Covers<typeof import('./network/formFile.web'), typeof import('./network/formFile')>,
  Covers<typeof import('./window/HeldFocus.web'), typeof import('./window/HeldFocus')>,
  Covers<typeof import('./inputs/keyboard.web'), typeof import('./inputs/keyboard')>,
  Covers<typeof import('./map/MapView.web'), typeof import('./map/MapView')>,
  Covers<
    typeof import('./scrolling/keyboardScroll.web'),
    typeof import('./scrolling/keyboardScroll')
  >,
  Covers<typeof import('./payment/gateway.web'), typeof import('./payment/gateway')>,
  Covers<typeof import('./media/loopSound.web'), typeof import('./media/loopSound')>,
  Covers<typeof import('./network/network.web'), typeof import('./network/network')>,
  Covers<typeof import('./outside/openingLink.web'), typeof import('./outside/openingLink')>,
  Covers<typeof import('./outside/openUrl.web'), typeof import('./outside/openUrl')>,
  Covers<typeof import('./window/pageClose.web'), typeof import('./window/pageClose')>,
  Covers<
    typeof import('./permissions/permissions.web'),
    typeof import('./permissions/permissions')
  >,
  Covers<typeof import('./media/pictures.web'), typeof import('./media/pictures')>,
  Covers<typeof import('./inputs/signaturePad.web'), typeof import('./inputs/signaturePad')>,
  Covers<typeof import('./device/position.web'), typeof import('./device/position')>,
  Covers<typeof import('./device/randomId.web'), typeof import('./device/randomId')>,
  Covers<typeof import('./device/restart.web'), typeof import('./device/restart')>,
  Covers<
    typeof import('./scrolling/RefreshControl.web'),
    typeof import('./scrolling/RefreshControl')
  >,
  Covers<typeof import('./drawing/SvgMarkup.web'), typeof import('./drawing/SvgMarkup')>,
  Covers<typeof import('./room/webrtc.web'), typeof import('./room/webrtc')>,
  Covers<typeof import('./scrolling/scrollStart.web'), typeof import('./scrolling/scrollStart')>,
  Covers<typeof import('./messages/notices.web'), typeof import('./messages/notices')>,
  Covers<typeof import('./messages/pushService.web'), typeof import('./messages/pushService')>,
  Covers<typeof import('./storage/secureStorage.web'), typeof import('./storage/secureStorage')>,
  Covers<typeof import('./outside/share.web'), typeof import('./outside/share')>,
  Covers<typeof import('./telemetry/telemetry.web'), typeof import('./telemetry/telemetry')>,
  Covers<typeof import('./media/video.web'), typeof import('./media/video')>,
  Covers<typeof import('./outside/webView.web'), typeof import('./outside/webView')>,
];
