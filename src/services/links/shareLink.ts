import { showAlert } from '@/platform/dialogs/alerts';
import { share } from '@/platform/outside/share';
import type { SharedText } from '@/platform/outside/share.types';

import { EnvironmentConfig } from '../config';

interface SharedPage {
  title: string;
  /** Stands above the link. */
  text: string;
  /** The word by which the app knows links of this kind, such as "stores". */
  kind: string;
  id: string;
}

/** Hands on a text by another app. Resolves with false if the person changed his mind. */
export async function shareText(text: SharedText): Promise<boolean> {
  try {
    return await share(text);
  } catch (error) {
    showAlert({ title: (error as Error).message });
    return true;
  }
}

/** Hands on a link that opens a page in the app, as `shareText` does. */
export function shareLink({ title, text, kind, id }: SharedPage): Promise<boolean> {
  const link = `${EnvironmentConfig.deep_link_base_url}/${kind}?id=${encodeURIComponent(id)}`;
  return shareText({ title, message: `${text}\n${link}` });
}
