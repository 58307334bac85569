import type { LoginRecord } from '@/model/records/accounts';

import { EnvironmentConfig } from '../config';

/** A page of the seller web console. Its address holds the sign-in token: keep it out of logs. */
export const consoleAddress = ({ _id = '', token = '' }: LoginRecord, path: string) =>
  `${EnvironmentConfig.seller_console_url}/?userId=${_id}&token=${token}&path=${path}`;
