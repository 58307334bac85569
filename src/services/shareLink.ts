import { showAlert } from '@/platform/dialogs/alerts';
import { share } from '@/platform/outside/share';
import type { SharedText } from '@/platform/outside/share.types';

import { EnvironmentConfig } from './config';

interface SharedPage {
  title: string;
  /** Stands above the link. */
  text: string;
  /** The word by which the app knows links of this kind, such as "stores". */
  kind: string;
  id: string;
}

/** Hands on a text by another app. */
export async function shareText(text: SharedText): Promise<void> {
  try {
    await share(text);
  } catch (error) {
    showAlert({ title: (error as Error).message });
  }
}

/** Hands on a link that opens a page in the app. */
export function shareLink({ title, text, kind, id }: SharedPage): Promise<void> {
  const link = `${EnvironmentConfig.deep_link_base_url}/${kind}?id=${encodeURIComponent(id)}`;
  return shareText({ title, message: `${text}\n${link}` });
}
