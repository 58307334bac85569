import type { EventOwner, ZavuEvent } from '@/model/records/events';
import type { RouteParams } from '@/services/navigation';

/** The account that gives an event: lists and single events carry it in different places. */
export const ownerOf = ({ uId, user_info, userId }: ZavuEvent): EventOwner => ({
  userId,
  ...(typeof uId === 'object' ? uId : { ...user_info, _id: uId }),
});

/** How the host wants to be seen, else as his account has it. */
export function hostOf(event: ZavuEvent) {
  const { name, photo } = ownerOf(event);
  return { name: event.hostName || name || 'NA', photo: event.hostImage || photo };
}

/** What the viewer is opened with. */
export function viewerParams(event: ZavuEvent): RouteParams['ViewZavu'] {
  const { _id, title, eventType, videoLink, eventTime, rtmpLink, buttonName, buttonLink } = event;
  const host = hostOf(event);
  return {
    title,
    eventType,
    videoLink,
    eventTime,
    rtmpLink,
    buttonName,
    buttonLink,
    zavuId: _id,
    meta_data: event.videoMeta ?? {},
    slot_id: event.currentSlotId,
    eventOwnerName: host.name,
    userImg: host.photo,
    eventUserData: ownerOf(event),
    eventData: event,
  };
}
