export { encryptedStorage as secureStorage } from './encryptedStorage';
