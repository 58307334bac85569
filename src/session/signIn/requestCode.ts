import { deviceId } from '@/platform/device/deviceId';
import { ApiService, type ReplyOf } from '@/services/api';

export const withTextMessage = <Reply extends ReplyOf<'LoginOTP'>>({
  message,
  ...reply
}: Reply) => ({
  ...reply,
  message:
    typeof message === 'object' && message.status
      ? 'Something went wrong please try again later.'
      : (message as string | undefined),
});

/** Has a one-time code sent to a number, which starts with its country's code. */
export const requestCode = async (phone: string) =>
  withTextMessage(await ApiService.LoginOTP({ phone, deviceId: await deviceId() }));
