import { showAlert } from '../dialogs/alerts';
import type { PermissionName, PermissionState } from './permissions.types';

export type { PermissionName, PermissionState } from './permissions.types';

/** How long a refusal counts that the browser itself does not keep. */
const REFUSAL_MS = 5000;

/** Some browsers keep answering "prompt" after they were answered. */
const answers = new Map<PermissionName, PermissionState>();

const STATES = { granted: 'granted', denied: 'blocked', prompt: 'denied' } as const;

async function tryMedia(constraints: MediaStreamConstraints) {
  const stream = await navigator.mediaDevices.getUserMedia(constraints);
  stream.getTracks().forEach((track) => track.stop());
}

/**
 * Browsers let a page ask only just after somebody has pressed something. In Safari a press is good
 * for one thing that needs it, so whatever was pressed comes first. Buttons keep their press from
 * those who listen later than the window's first turn.
 */
const nextPress = () =>
  new Promise((resolve) => {
    window.addEventListener('click', () => setTimeout(resolve), { once: true, capture: true });
  });

const FACILITIES = {
  camera: { query: 'camera', try: () => tryMedia({ video: true }) },
  microphone: { query: 'microphone', try: () => tryMedia({ audio: true }) },
  location: {
    query: 'geolocation',
    try: () =>
      new Promise((resolve, reject) => {
        navigator.geolocation.getCurrentPosition(resolve, (error) =>
          error.code === error.PERMISSION_DENIED
            ? reject(new Error(error.message))
            : resolve(undefined),
        );
      }),
  },
  notifications: {
    query: 'notifications',
    try: async () => {
      await nextPress();
      if ((await Notification.requestPermission()) !== 'granted') throw new Error('Refused');
    },
  },
} as const;

/** Pictures need none: the browser hands over what a person picks. */
export async function checkPermission(name: PermissionName): Promise<PermissionState> {
  if (name === 'photos') return 'granted';
  const query = FACILITIES[name].query;
  const state = await navigator.permissions?.query({ name: query }).then(
    (status) => STATES[status.state],
    () => 'denied' as const,
  );
  if (!state) return 'unavailable';
  return state === 'denied' ? (answers.get(name) ?? state) : state;
}

export async function requestPermission(name: PermissionName): Promise<PermissionState> {
  const state = await checkPermission(name);
  if (name === 'photos' || state !== 'denied') return state;
  const answer = await FACILITIES[name].try().then(
    () => 'granted' as const,
    (error: Error) => (error.name === 'NotFoundError' ? 'unavailable' : 'blocked'),
  );
  answers.set(name, answer);
  if (answer !== 'granted') setTimeout(() => answers.delete(name), REFUSAL_MS);
  return answer;
}

export async function openSettings(): Promise<void> {
  showAlert({
    title: 'Browser settings',
    message: 'Press the sign beside the address of this page and allow access there.',
  });
}
