import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { WebPage } from '@/platform/outside/webView';
import { Utils } from '@/services/utils';
import { CustomAlert, CustomLoader } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { SideButton, WText, WView } from '@/ui/widgets';

interface WebPageViewProps {
  url: string;
  /** Runs in the page after each load. */
  script?: string;
  /** Gets the messages of the page's own scripts. */
  onMessage?: (message: string) => void;
  /** Leaves a failure at the line in place of the page. */
  isSilent?: boolean;
  /** Called when the alert about a failure is closed. */
  onGiveUp: () => void;
}

/** Hides the menus of the operator's pages, whose place the app's own take. */
export const HIDE_PAGE_MENUS = `
for (const name of ['hamburgerIcon', 'navbar-controls']) {
  const menu = document.querySelector('.' + name);
  if (menu) menu.style.display = 'none';
}
true;`;

/** A web page under a loader, with an alert when it can't be loaded. */
export function WebPageView({ url, script, onMessage, isSilent, onGiveUp }: WebPageViewProps) {
  const [isLoading, setLoading] = useState(true);
  const [isFailed, setFailed] = useState(false);
  const [isAlertVisible, setAlertVisible] = useState(false);

  const fail = () => {
    setLoading(false);
    setFailed(true);
    setAlertVisible(!isSilent);
  };
  const retry = () => {
    setFailed(false);
    setLoading(true);
  };
  const giveUp = () => {
    setAlertVisible(false);
    onGiveUp();
  };

  return (
    <WView flex>
      {isFailed ? (
        <WView flex dial={5} style={styles.failure}>
          <WText type="label" center lines={0} color={Colors.gray}>
            Something went wrong. Please try again later
          </WText>
          <SideButton label={Strings.try_again} onPress={retry} />
        </WView>
      ) : (
        <WebPage
          url={url}
          script={script}
          onMessage={onMessage}
          onLoad={() => setLoading(false)}
          onError={fail}
          loader={isLoading && <CustomLoader isAbove />}
        />
      )}
      <CustomAlert
        isModalVisible={isAlertVisible}
        title={Strings.oops}
        description="Invalid URL"
        isShowSingleBtn
        onPressSingleClose={giveUp}
      />
    </WView>
  );
}

const styles = StyleSheet.create({
  failure: {
    gap: Utils.scaleSize(16),
    padding: Utils.scaleSize(24),
    backgroundColor: Colors.white,
  },
});
