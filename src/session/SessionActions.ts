export { getOtp } from './signIn/getOtp';
export { LoginUser } from './signIn/signIn';
export { updateLoginFormData } from './signIn/loginForm';
