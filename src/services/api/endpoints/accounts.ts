import { params, service, value } from '../endpoint';

const { get, post } = service('base_url');

export const accountEndpoints = {
  LoginOTP: post('/request-otp-v2', params<{ phone: string; deviceId: string }>()),
  GetUserProfileDetail: get('/accounts/detail/{userId}'),
  getfollowinglist: get('/accounts/my_followings/{userId}?page={page}', params(), value('page')),
};
