export { getOtp } from './signIn/getOtp';
export { updateDeviceTokenUser } from './pushToken';
export { LoginUser } from './signIn/signIn';
export { logout } from './signOut';
