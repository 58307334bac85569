import { showAlert } from '@/platform/dialogs/alerts';
import { share } from '@/platform/outside/share';
import { EnvironmentConfig } from '@/services/config';
import { Strings } from '@/ui/assets';

/** Hands on a link that opens the shop's page in the app. */
export async function shareShop(vendorId: string): Promise<void> {
  const link = `${EnvironmentConfig.deep_link_base_url}/stores?id=${encodeURIComponent(vendorId)}`;
  const message = `Check out this seller profile on Tovi Riri: \n${link}`;
  try {
    await share({ title: Strings.video_link, message });
  } catch (error) {
    showAlert({ title: (error as Error).message });
  }
}
