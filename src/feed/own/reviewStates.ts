/*
 * Describes the three tabs of the user's own videos in the order they appear, with the texts for
 * deleting and explaining. `state` is the key of the matching list in `ownVideos`. Only entries
 * still waiting or rejected have a `review`, and `as const` keeps the literal types by which
 * callers tell them apart.
 */
import { AppConstants } from '@/model/constants';
import type { CustomAlertProps } from '@/ui/alerts';

type Texts = Pick<CustomAlertProps, 'title' | 'description' | 'alertType'>;

/**
 * Shared by the approved and pending entries; the rejected one spreads it, replaces the title and
 * adds a description.
 */
const deletion: Texts = {
  title: 'Are you sure you want to delete?',
  alertType: AppConstants.VIDEO_DELETE,
};

/** What a video can have come to, as the tabs show it. */
export const reviewStates = [
  { title: 'APPROVED', line: 70, state: 'published', deletion },
  {
    title: 'PENDING',
    line: 60,
    state: 'waiting',
    deletion,
    review: {
      stamp: 'pending',
      event: 'videos_pending_video_tap',
      about: {
        title: 'Your video is currently under Review.',
        description: 'Please wait until it is approved to be published.',
      } as Texts,
    },
  },
  {
    title: 'REJECTED',
    line: 66,
    state: 'blocked',
    deletion: {
      ...deletion,
      title: 'Are you sure you want to delete this video?',
      description: "Once Once deleted you can't recover this video.",
    },
    review: {
      stamp: 'rejected',
      event: 'videos_rejected_video_tap',
      about: {
        title: 'Your video has been rejected due to',
        description: 'Inappropirate content which is not acceptable in this platform.',
        alertType: AppConstants.REJECTED,
      } as Texts,
    },
  },
] as const;
