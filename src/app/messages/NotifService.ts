import {
  removeNotices,
  showNotice,
  watchNoticeTaps,
  type Notice,
} from '@/platform/messages/notices';
import { Colors } from '@/ui/assets';

/** The type of a message that tells a seller of an order. */
export const ONDC_ORDER = 'ONDC_ORDER';

/** Orders ring as the seller has settled it for their channel; other notices have one each. */
const lookOf = (type: string): Pick<Notice, 'channel' | 'sound'> =>
  type === ONDC_ORDER
    ? {
        channel: { id: ONDC_ORDER, name: ONDC_ORDER, description: 'ondc_order_desc' },
        sound: 'seller_notify_ring',
      }
    : {
        channel: {
          id: `tovi_zavu${Date.now()}`,
          name: 'My Channel',
          description: 'My Channel Description',
        },
        sound: 'default',
      };

/** The app's own notices. */
export const NotifService = {
  /** Tells what each tapped notice is about, until the result is called. */
  configure: (onTap: (type: string, id: string) => void) =>
    watchNoticeTaps(({ type = '', id = '' }) => onTap(type, id)),

  sendNotification: (title: string, text: string, id: string, type: string) =>
    showNotice({ title, text, data: { id, type }, color: Colors.primary, ...lookOf(type) }),

  cancelAllNotificaionts: removeNotices,
};
