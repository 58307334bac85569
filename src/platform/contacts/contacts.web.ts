import { randomId } from '../device/randomId';
import { element, showDialog } from '../dialogs/browserDialog';
import type { DeviceContact } from './contacts.types';
import { keptContacts } from './keptContacts';

export type { DeviceContact } from './contacts.types';

/** Some phones' browsers let the person pick out of the phone book. */
interface ContactPicker {
  select: (
    properties: ['name', 'tel'],
    options: { multiple: boolean },
  ) => Promise<{ name?: string[]; tel?: string[] }[]>;
}
const { contacts: picker } = navigator as { contacts?: ContactPicker };

type NewContact = Omit<DeviceContact, 'id'>;

export const readContacts = keptContacts.read;

async function save(added: NewContact[]) {
  const withIds = added.map((contact) => ({ ...contact, id: randomId() }));
  await keptContacts.write([...(await readContacts()), ...withIds]);
}

async function pickContacts(phoneBook: ContactPicker): Promise<NewContact[]> {
  const picked = await phoneBook.select(['name', 'tel'], { multiple: true });
  return picked.map(({ name: [name = ''] = [], tel: numbers = [] }) => {
    const [firstName = '', ...others] = name.split(' ');
    return { firstName, lastName: others.join(' '), numbers };
  });
}

const field = (label: string, type = 'text') =>
  element('input', { placeholder: label, ariaLabel: label, type, autocomplete: 'off' });

const askForContact = () =>
  new Promise<NewContact[]>((resolve) => {
    const first = field('First name');
    const last = field('Last name');
    const number = field('Phone number', 'tel');
    const add = () => {
      const contact = { firstName: first.value, lastName: last.value, numbers: [number.value] };
      resolve(number.value ? [contact] : []);
    };
    showDialog({
      title: 'New contact',
      message: 'Tovi keeps it in this browser only.',
      content: [first, last, number],
      buttons: [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Add', onPress: add },
      ],
      cancelable: true,
      onClose: () => resolve([]), // Without effect once a contact is added.
    });
  });

/** A page can't read the phone book, so the person puts contacts where the app can read them. */
export const addContacts = async (): Promise<void> =>
  save(await (picker ? pickContacts(picker) : askForContact()));

/** Asks for the first contacts where there are none. */
export async function mayReadContacts(): Promise<boolean> {
  if (!(await readContacts()).length) await addContacts();
  return true;
}
