import { deviceId } from '@/platform/device/device';
import { ApiService, type ServerReply } from '@/services/api';

/** The code service puts some failures as a record in place of a message. */
interface CodeReply extends Omit<ServerReply, 'message'> {
  message?: string | { status?: unknown };
}

export const withTextMessage = <Reply extends CodeReply>({ message, ...reply }: Reply) => ({
  ...reply,
  message:
    typeof message === 'object' && message.status
      ? 'Something went wrong please try again later.'
      : (message as string | undefined),
});

/** Has a one-time code sent to a number, which starts with its country's code. */
export const requestCode = async (phone: string) =>
  withTextMessage(await ApiService.LoginOTP<CodeReply>({ phone, deviceId: await deviceId() }));
