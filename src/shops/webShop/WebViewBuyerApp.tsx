import { Component } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { EnvironmentConfig } from '@/services/config';
import { closePage, firstPage, onceInView, type ScreenProps } from '@/services/navigation';
import { Colors } from '@/ui/assets';
import { HIDE_PAGE_MENUS, WebPageView } from '@/ui/pages';
import { WView } from '@/ui/widgets';

import { shopIn } from './shopIn';

const HOME_PAGE = `${EnvironmentConfig.base_url_vendor_list}/`;

interface State {
  /** A page that opened above it at the app's start loads before it. */
  isDue: boolean;
}

/** The operator's web shop. A shop that is chosen there opens on its page in the app. */
export class WebViewBuyerApp extends Component<ScreenProps<'Shop'>, State> {
  override state: State = { isDue: !firstPage() };

  override componentDidMount() {
    if (this.state.isDue) return;
    const { navigation } = this.props;
    const load = () => onceInView(navigation, () => this.setState({ isDue: true }));
    void Promise.resolve(firstPage()).then(load);
    // Whoever has left that page no longer waits for it.
    const stop = navigation.addListener('blur', () => {
      stop();
      load();
    });
  }

  onMessage = (message: string) => {
    const vendorId = shopIn(message);
    if (vendorId) this.props.navigation.navigate('SellerDetails', { vendorId });
  };

  onGiveUp = () => closePage(this.props.navigation);

  override render() {
    return (
      <SafeAreaInsetsContext.Consumer>
        {(insets) => (
          <WView flex backgroundColor={Colors.buyerAppPrimary} style={{ paddingTop: insets?.top }}>
            {this.state.isDue && (
              <WebPageView
                url={HOME_PAGE}
                script={HIDE_PAGE_MENUS}
                onMessage={this.onMessage}
                onGiveUp={this.onGiveUp}
              />
            )}
          </WView>
        )}
      </SafeAreaInsetsContext.Consumer>
    );
  }
}
