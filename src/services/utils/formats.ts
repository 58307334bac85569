interface VideoSource {
  uri: string;
  type?: 'm3u8';
}

interface TimedEvent {
  eventType?: string;
  /** hours:minutes:seconds of today */
  startTime?: string;
  videoMeta?: { duration?: number };
}

export const formatDigit = (value: number): string | number =>
  value >= 0 && value <= 9 ? `0${value}` : value;

export const formatCurrency = (amount = 0): string => `$${amount.toFixed(2)}`;

/** Players treat type "m3u8" as an HLS playlist. */
export const getVideoSrc = (uri: string): VideoSource =>
  /\.m3u8$/i.test(uri) ? { uri, type: 'm3u8' } : { uri };

/** Drops the recorded events that are not playing now. */
export function zavuEvents<Event extends TimedEvent>(events: Event[] = []): Event[] {
  return events.filter(({ eventType, startTime = '', videoMeta }) => {
    if (eventType !== 'video') return true;
    const [hours = 0, minutes = 0, seconds = 0] = startTime.split(':').map(Number);
    const sinceStart = (Date.now() - new Date().setHours(hours, minutes, seconds, 0)) / 1000;
    return sinceStart >= 0 && sinceStart < Math.round((videoMeta?.duration ?? 0) / 1000);
  });
}
