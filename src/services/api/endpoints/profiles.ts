/*
 * Ties names to the server requests about accounts: profiles, follow lists, blocked users and
 * reports of videos. An entry joins a method and a path, whose names in braces are filled from the
 * values of a call, with the type of the answer. `answers` takes a type alone, so nothing compares
 * a reply with it at run time. Several requests come in pairs, where the one ending in `ById` also
 * sends who is looking.
 */
import type { LoginRecord } from '@/model/records/accounts';
import type { FeedVideo } from '@/model/records/feed';
import type { BlockedUserRecord, FollowRecord, ProfileRecord } from '@/model/records/profiles';

import { params, service, value, type Page } from '../endpoint';

const { del, get, post } = service('base_url');

/**
 * Shared by the eight follow lists and searches. The name has to match `{page}` in their paths:
 * with user u1 and page 2, `/accounts/my_followers/{userId}?page={page}` becomes
 * `/accounts/my_followers/u1?page=2`.
 */
const page = value('page');

interface Profile {
  /** Its owner gets the whole account, as far as the server tells it. */
  user: ProfileRecord & LoginRecord;
}

/**
 * Followers and followings, listed or searched, answer alike, so one reader can serve them all.
 */
interface Follows {
  data: Page<FollowRecord>;
}

interface BlockedUsers {
  data: Page<BlockedUserRecord>;
}

export const profileEndpoints = {
  GetUserProfileDetail: get('/accounts/detail/{userId}').answers<Profile>(),
  /** `id` is the viewer. */
  GetUserProfileDetailById: get('/accounts/detail/{userId}?userId={id}').answers<Profile>(),
  GetUserProfileVideos: get('/accounts/videos/{userId}/{page_number}').answers<{
    /**
     * A bare list beside no `data`, unlike the follow lists.
     */
    videos: FeedVideo[];
  }>(),

  CheckIsFollowed: post(
    '/accounts/isfollowed',
    params<{ userId: string; otherUserId: string }>(),
  ).answers<{ isFollowd: boolean }>(),
  /** Follows or unfollows: `userId` is the viewer and `follow` the other account. */
  FollowUser: post('/accounts/follow/{userId}', params<{ follow: string }>()),
  getfollowinglist: get(
    '/accounts/my_followings/{userId}?page={page}',
    params(),
    page,
  ).answers<Follows>(),
  getfollowinglistById: get(
    '/accounts/my_followings/{userId}?page={page}&tokenUserId={tokenUserId}',
    params(),
    page,
  ).answers<Follows>(),
  getfollowerlist: get(
    '/accounts/my_followers/{userId}?page={page}',
    params(),
    page,
  ).answers<Follows>(),
  getfollowerlistById: get(
    '/accounts/my_followers/{userId}?page={page}&tokenUserId={tokenUserId}',
    params(),
    page,
  ).answers<Follows>(),
  getFollowerSearch: get(
    '/accounts/followerSearch/{userId}?page={page}&search={key}',
    params(),
    page,
  ).answers<Follows>(),
  getFollowerSearchById: get(
    '/accounts/followerSearch/{userId}?page={page}&search={key}&tokenUserId={tokenUserId}',
    params(),
    page,
  ).answers<Follows>(),
  getFollowingSearch: get(
    '/accounts/followingSearch/{userId}?page={page}&search={key}',
    params(),
    page,
  ).answers<Follows>(),
  getFollowingSearchById: get(
    '/accounts/followingSearch/{userId}?page={page}&search={key}&tokenUserId={tokenUserId}',
    params(),
    page,
  ).answers<Follows>(),

  blockUserApi: post('/isblock', params<{ userId: string }>()).answers<{
    /**
     * Any field of the record can be missing here, so check one before using it.
     */
    data: Partial<BlockedUserRecord>;
  }>(),
  unBlockUserApi: del('/isblock/{id}'),
  BlockUserListApi: get('/isblock?page={page}').answers<BlockedUsers>(),
  SearchBlockUserApi: get('/isblock/search?page={page}&search={search}').answers<BlockedUsers>(),
  blockVideoApi: post('/user/reportData', params<{ videoId: string }>()),
};
