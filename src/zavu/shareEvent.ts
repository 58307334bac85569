import { shareLink } from '@/services/shareLink';

export const shareEvent = (id: string) =>
  shareLink({
    title: 'Event Link',
    text: 'Check out this upcoming live event on Tovi Riri: ',
    kind: 'event',
    id,
  });
