import { Component } from 'react';

import type { ScreenProps } from '@/services/navigation';
import { Page, WebPageView } from '@/ui/pages';

/** A page of the seller web console, as one of the seller's tabs or opened from the side menu. */
export class SellerAppWebView extends Component<ScreenProps<'SellerAppWebView'>> {
  onHome = () => this.props.navigation.navigate('HomeTab');

  onGiveUp = () => {
    const { navigation } = this.props;
    if (navigation.canGoBack()) navigation.goBack();
  };

  override render() {
    const { WebUrl = '', headerTitle = '' } = this.props.route.params ?? {};
    return (
      <Page title={headerTitle} hasMenu showToviIconOnRight onPressHeaderRight={this.onHome}>
        <WebPageView key={WebUrl} url={WebUrl} onGiveUp={this.onGiveUp} />
      </Page>
    );
  }
}
