import type { Sandbox } from '../../sandbox/server';

/** What somebody, named by the public id, has published. */
export function videosBy({ town }: Sandbox, userId: string) {
  const maker = town.accounts.find((account) => account.userId === userId);
  return town.videos.filter(({ madeBy }) => madeBy === maker?._id);
}
