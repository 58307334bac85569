/**
 * The shared screen pieces, from one place. Features export the pieces that they share themselves:
 * nothing here may need a feature.
 */
export * from './alerts';
export * from './cards';
export * from './overlays';
export * from './pages';
export {
  CountryItem,
  CountryPickerModal,
  DropDownInput,
  LoginWithNumberBtn,
  TextField,
} from './forms';
export { BaseModal, Tooltip } from './widgets';
