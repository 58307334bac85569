import type { StoreRecord } from '@/model/records/shops';
import { openWhatsApp } from '@/services/contact';

/** Writes to a shop over WhatsApp, at an Indian number. */
export const writeEnquiry = ({ storeName = '' }: StoreRecord, number: string) =>
  openWhatsApp({
    text: `Hello TOVI Seller ${storeName}, I have an enquiry.`,
    phone: `+91${number}`,
  });
