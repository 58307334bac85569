import { showAlert } from '@/platform/dialogs/alerts';
import { share } from '@/platform/outside/share';

import { EnvironmentConfig } from './config';

interface SharedPage {
  title: string;
  /** Stands above the link. */
  text: string;
  /** The word by which the app knows links of this kind, such as "stores". */
  kind: string;
  id: string;
}

/** Hands on a link that opens a page in the app. */
export async function shareLink({ title, text, kind, id }: SharedPage): Promise<void> {
  const link = `${EnvironmentConfig.deep_link_base_url}/${kind}?id=${encodeURIComponent(id)}`;
  try {
    await share({ title, message: `${text}\n${link}` });
  } catch (error) {
    showAlert({ title: (error as Error).message });
  }
}
