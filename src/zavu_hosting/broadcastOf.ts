import type { ZavuEvent } from '@/model/records/events';

/** What the page takes from which a host goes live. */
export const broadcastOf = ({
  rtmpLink: link,
  _id: id,
  title,
  videoLink,
  eventType,
  hostName,
  hostImage,
}: Partial<ZavuEvent>) => ({ link, id, title, videoLink, eventType, hostName, hostImage });
