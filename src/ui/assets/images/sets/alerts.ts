/*
 * Assembles the alert pictures from a few recipes: medallion puts art on a tinted disc, marked
 * adds a small badge such as greenTick or redCross to it, and sign makes a strong disc within a
 * pale ring. Sizes such as 76 and 84 go straight to these helpers, while the plain drawings at the
 * top pass through at and therefore scaleSize. The two shop pictures are copies with their own
 * width and height, so the shared scenes stay unchanged; 88 by 81 keeps the 100 to 92 shape.
 */
import { Colors } from '../../colors';
import { disc, glyph, marked, picture, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { closedShop, shutteredShop } from '../scenes';
import { greenTick, medallion, redCross, sign } from '../signs';
import { at } from '../sized';

const { white, primary, red, yellowText } = Colors;
/**
 * Replaces the purple that medallion uses when no tint is given, and serves as the ring of the red
 * signs. It marks refusals, deletions and errors, so a new picture of that kind should take it too
 * and look like its neighbours.
 */
const PALE_RED = '#ffe1e7';

/** What the shared alert shows above its title. */
export const alerts = {
  RedFlagIcon: at(drawings.flag, 25),
  BigHeartIcon: at(drawings.heart, 50),
  BigCakeIcon: at(drawings.cake, 50),
  BigCrackerIcon: at(drawings.cracker, 50),
  BigFlowerIcon: at(drawings.flower, 50),
  LogoutAlertIcon: medallion(glyph('mdi:logout', primary)),
  InfoCancelIcon: medallion(glyph('mdi:close-circle', red), PALE_RED),
  SuccessCloudIcon: marked(
    medallion(glyph('mdi:cloud-upload', Colors.skyBlueColor), '#dcebff'),
    greenTick,
    76,
  ),
  DeleteTrashIcon: medallion(glyph('mdi:trash-can', red), PALE_RED),
  RejectedIcon: medallion(glyph('mdi:thumb-down', red), PALE_RED),
  VideoDeleteIcon: marked(
    medallion(picture('emoji:film-frames')),
    disc(red, glyph('mdi:trash-can', white)),
    76,
  ),
  BuddySuccessIcon: marked(medallion(picture('emoji:handshake'), '#fff1d6'), greenTick, 76),
  ZavuPauseIcon: marked(
    medallion(picture('emoji:video-camera')),
    disc(yellowText, glyph('mdi:pause', white)),
    76,
  ),
  RemoveHorizontalLineIcon: sign(PALE_RED, red, 'mdi:minus-thick'),
  DisallowEventsIcon: marked(
    medallion(picture('emoji:spiral-calendar')),
    disc(red, glyph('mdi:cancel', white), 24, 0.72),
    76,
  ),
  DeactivateAgentIcon: marked(
    medallion(glyph('mdi:face-agent', primary)),
    disc(red, glyph('mdi:power', white)),
    76,
  ),
  StoreClosedIcon: { ...closedShop, width: 88, height: 81 },
  ShutterDownIcon: { ...shutteredShop, width: 88, height: 81 },
  OrderDeliveryIcon: marked(medallion(drawings.scooter, '#dcebff'), picture('emoji:package'), 76),
  OrderPlaceIcon: marked(medallion(picture('emoji:package'), '#fff1d6'), greenTick, 84),
  OrderExpiredIcon: marked(medallion(picture('emoji:alarm-clock'), PALE_RED), redCross, 76),
  CrossErrorIcon: sign(PALE_RED, red, 'mdi:close-thick'),
  UserPickUpConfirmIcon: marked(
    medallion(picture('emoji:package'), '#fff1d6'),
    disc(primary, glyph('mdi:help', white)),
    76,
  ),
  UserPickedUpOrderIcon: marked(medallion(drawings.scooter, '#d2f9ec'), greenTick, 76),
  UserPickUpOrderAlreayExistsIcon: marked(
    medallion(picture('emoji:clipboard')),
    disc(yellowText, glyph('mdi:exclamation-thick', white)),
    76,
  ),
  UserEventWhatsPlanIcon: medallion(picture('emoji:spiral-calendar'), '#fff1d6', 84),
  AgentInvalidAddress: marked(medallion(picture('emoji:round-pushpin'), PALE_RED), redCross, 76),
  AgentSuccessOrderPlaced: marked(
    medallion(picture('emoji:shopping-bags'), '#d2f9ec'),
    greenTick,
    76,
  ),
} satisfies Record<string, Drawing>;
