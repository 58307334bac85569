/* Makes the sounds of assets/sounds. Run it with `node scripts/sounds.mjs`. */
import { mkdirSync, writeFileSync } from 'node:fs';

const FOLDER = new URL('../assets/sounds/', import.meta.url);
const RATE = 16_000;

/** A tone with its overtones that dies away. */
const bell = (pitch, start) => (time) => {
  const since = time - start;
  if (since < 0) return 0;
  const tones = [1, 2.76, 5.4].map(
    (overtone, i) =>
      (Math.sin(2 * Math.PI * pitch * overtone * since) * Math.exp(-since * (4 + 5 * i))) / (i + 1),
  );
  return tones.reduce((sum, tone) => sum + tone);
};

const RING = [0, 0.9, 1.8].flatMap((start) => [bell(1047, start), bell(784, start + 0.25)]);

/** A rising call and its answer, made to be played over and over. */
const RING_TONE = [659, 784, 988, 1319, 988, 1319].map((pitch, i) => bell(pitch, i * 0.22));

/** What Indian callers hear while the other phone rings: two short tones, then a pause. */
const ringBack = (time) => {
  const isOn = time < 0.4 || (time >= 0.6 && time < 1);
  return isOn
    ? Math.sin(2 * Math.PI * 400 * time) * (0.2 + 0.1 * Math.sin(2 * Math.PI * 25 * time))
    : 0;
};

function wav(bells, seconds) {
  const length = RATE * seconds;
  const file = Buffer.alloc(44 + length * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(36 + length * 2, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20); // Plain samples
  file.writeUInt16LE(1, 22); // Mono
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(length * 2, 40);
  for (let i = 0; i < length; i++) {
    const level = bells.reduce((sum, tone) => sum + tone(i / RATE), 0);
    file.writeInt16LE(Math.round(Math.tanh(level * 0.6) * 32_000), 44 + i * 2);
  }
  return file;
}

mkdirSync(FOLDER, { recursive: true });
writeFileSync(new URL('seller_notify_ring.wav', FOLDER), wav(RING, 3));
writeFileSync(new URL('ring_back.wav', FOLDER), wav([ringBack], 3));
writeFileSync(new URL('incoming_call.wav', FOLDER), wav(RING_TONE, 3));
