export { ConnectionInfo } from './ConnectionInfo';
export { MobileNumberInput, type MobileNumberInputProps } from './MobileNumberInput';
