export { ConnectionInfo } from './ConnectionInfo';
export { MobileNumberInput } from './MobileNumberInput';
