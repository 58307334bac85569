/*
 * Calls account endpoints with complete, missing and surplus arguments as soon as it is imported.
 */
import { accountEndpoints as a } from './endpoints/accounts';
const r = a.GetUserProfileDetail({ userId: 'x', token: 't' });
const q = a.GetUserProfileDetail();
const s = a.getfollowinglist({ userId: 'x' }, 1);
const s2 = a.getfollowinglist({ }, 1);
const s3 = a.LoginOTP({ phone: '', deviceId: '', foo: 1 });
export { r, q, s, s2, s3 };
