export { getOtp } from './signIn/getOtp';
export { LoginUser } from './signIn/signIn';
