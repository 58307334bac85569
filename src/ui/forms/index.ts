export { ChoiceBox } from './choices/ChoiceBox';
export { ChoiceField } from './choices/ChoiceField';
export { CommonStyles } from './CommonStyles';
export { useCountries, type Country } from './countries/countries';
export { CountStepper, STEPPER_HEIGHT } from './fields/CountStepper';
export { CountryFlag } from './countries/CountryFlag';
export { CountryItem } from './countries/CountryItem';
export { CountryList } from './countries/CountryList';
export { CountryPickerModal } from './countries/CountryPickerModal';
export { DateTimeSheet } from './fields/DateTimeSheet';
export { DropDownInput } from './choices/DropDownInput';
export { ChosenText, FIELD_HEIGHT, FieldAlert, TitleContext, Titled } from './fields/fieldParts';
export { Form, type Field, type FieldsOf, type FormHandle } from './Form';
export { type FormErrors, REQUIRED, findMissing, findErrors } from './formErrors';
export { FormLine, IndianCode, Problem } from './fields/FormLine';
export { FormScroll } from './FormScroll';
export { LoginWithNumberBtn } from './countries/LoginWithNumberBtn';
export { PhoneField } from './countries/PhoneField';
export { RadioList, RadioOption } from './choices/RadioList';
export { MultiSelectInput, SelectInput } from './choices/SelectInput';
export {
  mobileInput,
  digitsInput,
  emailInput,
  pincodeInput,
  amountInput,
  countInput,
  mobileError,
  pincodeError,
} from './fields/numbers';
export { SearchInput } from './fields/SearchInput';
export { TextField, type TextFieldProps } from './fields/TextField';
