/** A file of assets/sounds, or the system's own sound. */
export type NoticeSound = 'default' | 'seller_notify_ring';

/** Android lets a person settle the sound and look of each channel. */
export interface NoticeChannel {
  id: string;
  name: string;
  description: string;
}

export interface Notice {
  title: string;
  text: string;
  /** Handed over when the notice is tapped. */
  data: Record<string, string>;
  color?: string;
  sound?: NoticeSound;
  channel?: NoticeChannel;
}
