/*
 * Keeps an address book for each account and lets shops search those of their customers. The books
 * lie in town.addressBooks by the account's _id and are changed in place; routes that write reply
 * with the whole book. Adding and editing leave at most one address with a status.
 */
import { uniq } from 'es-toolkit/array/uniq';
import { Router } from 'express';

import type { SavedAddress } from '@/model/records/locations';

import type { Account, Town } from '../../town';
import { handlersFor, Refusal } from '../handlers';

interface AddressChanges extends Partial<SavedAddress> {
  addressId: string;
}

const holds = (address: Partial<SavedAddress>, text: string) =>
  Object.values(address).some(
    (value) => typeof value === 'string' && value.toLowerCase().includes(text.toLowerCase()),
  );

/** A shop finds the addresses of its customers by their names and phone numbers. */
function customersAddresses({ orders, addressBooks }: Town, shop: string, text: string) {
  const customers = orders
    .filter(({ vendorId }) => vendorId?._id === shop)
    .map(({ userId }) => userId?._id ?? '');
  // Without uniq, a customer with three orders would have his addresses listed three times.
  return uniq(customers)
    .flatMap((customer) => addressBooks[customer] ?? [])
    .filter(({ contactName, contactPhone }) => holds({ contactName, contactPhone }, text));
}

export function addressesApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const api = Router();

  // Stores the new book as well as returning it; otherwise an address pushed to it would be lost.
  const bookOf = ({ _id }: Account) => (town.addressBooks[_id] ??= []);

  function find(book: SavedAddress[], id: string): SavedAddress {
    const address = book.find(({ _id }) => _id === id);
    if (!address) throw new Refusal('Address not found.', 404);
    return address;
  }

  api.get(
    '/user/address',
    signedIn((account, { query }) => {
      const { _id, role, agentVendor } = account;
      if (query.search && ['vendor', 'agent'].includes(role)) {
        const shop = agentVendor ?? _id;
        return { success: true, data: customersAddresses(town, shop, query.search) };
      }
      const book = bookOf(account);
      // An empty book is a 404, but a search without hits gives an empty list.
      if (!book.length) throw new Refusal('Address not found.', 404);
      return { success: true, data: book.filter((address) => holds(address, query.search ?? '')) };
    }),
  );

  api.post(
    '/user/address',
    signedIn<Partial<SavedAddress>>((account, { body }) => {
      const data = bookOf(account);
      // The book's first address becomes the default. Standing after the body, _id and status
      // overwrite what was sent.
      data.push({ ...body, _id: town.newId('address'), status: data.length ? '' : 'Default' });
      return { success: true, message: 'Address added successfully.', data };
    }),
  );

  api.put(
    '/user/address',
    signedIn<AddressChanges>((account, { body: { addressId, ...changes } }) => {
      const data = bookOf(account);
      const address = find(data, addressId);
      // Clears this address too, before the merge below sets it: making the second of three the
      // default leaves just that one marked.
      if (changes.status) data.forEach((other) => (other.status = ''));
      Object.assign(address, changes);
      return { success: true, message: 'Address updated successfully.', data };
    }),
  );

  api.delete(
    '/user/address/:addressId',
    signedIn((account, { params }) => {
      const data = bookOf(account);
      // find refuses an unknown id first; with indexOf alone, -1 would make splice remove the last
      // address.
      data.splice(data.indexOf(find(data, params.addressId ?? '')), 1);
      return { success: true, message: 'Address is delete successfully.', data };
    }),
  );

  return api;
}
