export { getOtp } from './getOtp';
export { updateDeviceTokenUser } from './pushToken';
export { LoginUser } from './signIn';
export { logout } from './signOut';
