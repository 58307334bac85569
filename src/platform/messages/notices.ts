import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

import type { Notice, NoticeChannel, NoticeSound } from './notices.types';

export type { Notice, NoticeChannel, NoticeSound } from './notices.types';

/** A new notice takes the place of the one before. */
const NOTICE = 'some_tag';

const VIBRATION = [0, 300];

const fileOf = (sound: NoticeSound) => (sound === 'default' ? sound : `${sound}.wav`);

const isOwn = ({ identifier }: Notifications.NotificationRequest) => identifier === NOTICE;

// Without this, notices stay hidden while the app is in use. The push service's own are not wanted
// then, since the app shows what they say.
Notifications.setNotificationHandler({
  handleNotification: async ({ request }) => ({
    shouldShowBanner: isOwn(request),
    shouldShowList: isOwn(request),
    shouldPlaySound: isOwn(request),
    shouldSetBadge: false,
  }),
});

/** Android refuses more than some thousand channels, so a new one replaces those of its name. */
async function createChannel({ id, name, description }: NoticeChannel, sound: NoticeSound) {
  const channels = await Notifications.getNotificationChannelsAsync();
  const replaced = channels.filter((other) => other.name === name && other.id !== id);
  await Promise.all(
    replaced.map((other) => Notifications.deleteNotificationChannelAsync(other.id)),
  );
  await Notifications.setNotificationChannelAsync(id, {
    name,
    description,
    importance: Notifications.AndroidImportance.HIGH,
    lockscreenVisibility: Notifications.AndroidNotificationVisibility.PUBLIC,
    sound: fileOf(sound),
    vibrationPattern: VIBRATION,
  });
}

export async function showNotice(notice: Notice): Promise<void> {
  const { title, text, data, color, sound = 'default', channel } = notice;
  if (channel) await createChannel(channel, sound);
  await Notifications.scheduleNotificationAsync({
    identifier: NOTICE,
    content: {
      title,
      // iPhones would show it as a second title.
      subtitle: Platform.OS === 'android' ? text : undefined,
      body: text,
      data,
      color,
      sound: fileOf(sound),
      vibrate: VIBRATION,
      priority: Notifications.AndroidNotificationPriority.HIGH,
    },
    trigger: channel ? { channelId: channel.id } : null,
  });
}

/** Those that the push service shows, too. */
export const removeNotices = (): Promise<void> => Notifications.dismissAllNotificationsAsync();

/** Tells the data of each notice that is tapped, also of the one that opened the app. */
export function watchNoticeTaps(listener: (data: Notice['data']) => void): () => void {
  const tell = ({ notification }: Notifications.NotificationResponse) => {
    Notifications.clearLastNotificationResponse();
    if (isOwn(notification.request)) listener(notification.request.content.data as Notice['data']);
  };
  const opening = Notifications.getLastNotificationResponse();
  if (opening) tell(opening);
  const subscription = Notifications.addNotificationResponseReceivedListener(tell);
  return () => subscription.remove();
}
