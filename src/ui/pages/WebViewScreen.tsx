import { Component } from 'react';

import { mayStayBlank } from '@/platform/network/webAddress';
import { openAddress } from '@/platform/outside/links';
import { EnvironmentConfig } from '@/services/config';
import { SideButton } from '@/ui/widgets';

import { Page } from './Page';
import { HIDE_PAGE_MENUS, WebPageView } from './WebPageView';

interface Address {
  url?: string;
  headerTitle?: string;
}

/** As a route, the screen gets its page as parameters. */
export interface WebViewScreenProps extends Address {
  route?: { params?: Address };
  navigation?: { pop: () => void };
  /** Stands inside another screen, where a failed load opens no alert. */
  viewZavu?: boolean;
  /** Hides the back arrow. */
  isBack?: boolean;
  /** Takes the place of leaving the route. */
  onBack?: () => void;
}

/** The seller's console shows in the app, and its address holds the sign-in token. */
const needsTab = (url: string) =>
  mayStayBlank(url) && !url.startsWith(EnvironmentConfig.seller_console_url);

export class WebViewScreen extends Component<WebViewScreenProps> {
  onBack = () => {
    const { onBack, navigation } = this.props;
    if (onBack) onBack();
    else navigation?.pop();
  };

  override render() {
    const { route, viewZavu, isBack } = this.props;
    const url = this.props.url || route?.params?.url || '';
    return (
      <Page
        title={this.props.headerTitle || route?.params?.headerTitle || 'HELP DESK'}
        isShowLeftBtn={!isBack}
        onBack={this.onBack}
        foot={
          needsTab(url) && (
            <SideButton label="OPEN IN A NEW TAB" onPress={() => void openAddress(url)} />
          )
        }
      >
        <WebPageView
          key={url}
          url={url}
          script={HIDE_PAGE_MENUS}
          isSilent={viewZavu}
          onGiveUp={this.onBack}
        />
      </Page>
    );
  }
}
