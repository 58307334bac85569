import { checkPermission, requestPermission } from '@/platform/permissions/permissions';

const answers = { check: checkPermission, request: requestPermission };

/** A camera that isn't there is nothing that settings could mend: starting it tells. */
export async function isCameraAllowed(how: keyof typeof answers): Promise<boolean> {
  for (const name of ['camera', 'microphone'] as const) {
    const state = await answers[how](name);
    if (state === 'denied' || state === 'blocked') return false;
  }
  return true;
}
