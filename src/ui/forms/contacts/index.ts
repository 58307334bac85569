export { ContactsButton } from './ContactsButton';
export { fullName, mobileOf } from './phoneContacts';
