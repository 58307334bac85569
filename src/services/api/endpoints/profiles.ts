import { params, service, value } from '../endpoint';

const { del, get, post } = service('base_url');

const page = value('page');

export const profileEndpoints = {
  GetUserProfileDetail: get('/accounts/detail/{userId}'),
  /** `id` is the viewer. */
  GetUserProfileDetailById: get('/accounts/detail/{userId}?userId={id}'),
  GetUserProfileVideos: get('/accounts/videos/{userId}/{page_number}'),

  CheckIsFollowed: post('/accounts/isfollowed', params<{ userId: string; otherUserId: string }>()),
  /** Follows or unfollows: `userId` is the viewer and `follow` the other account. */
  FollowUser: post('/accounts/follow/{userId}', params<{ follow: string }>()),
  getfollowinglist: get('/accounts/my_followings/{userId}?page={page}', params(), page),
  getfollowinglistById: get(
    '/accounts/my_followings/{userId}?page={page}&tokenUserId={tokenUserId}',
    params(),
    page,
  ),
  getfollowerlist: get('/accounts/my_followers/{userId}?page={page}', params(), page),
  getfollowerlistById: get(
    '/accounts/my_followers/{userId}?page={page}&tokenUserId={tokenUserId}',
    params(),
    page,
  ),
  getFollowerSearch: get(
    '/accounts/followerSearch/{userId}?page={page}&search={key}',
    params(),
    page,
  ),
  getFollowerSearchById: get(
    '/accounts/followerSearch/{userId}?page={page}&search={key}&tokenUserId={tokenUserId}',
    params(),
    page,
  ),
  getFollowingSearch: get(
    '/accounts/followingSearch/{userId}?page={page}&search={key}',
    params(),
    page,
  ),
  getFollowingSearchById: get(
    '/accounts/followingSearch/{userId}?page={page}&search={key}&tokenUserId={tokenUserId}',
    params(),
    page,
  ),

  blockUserApi: post('/isblock', params<{ userId: string }>()),
  unBlockUserApi: del('/isblock/{id}'),
  BlockUserListApi: get('/isblock?page={page}'),
  SearchBlockUserApi: get('/isblock/search?page={page}&search={search}'),
  blockVideoApi: post('/user/reportData', params<{ videoId: string }>()),
};
