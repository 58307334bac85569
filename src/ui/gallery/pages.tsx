/*
 * Shows the sign-in page, a web page, a frame with its own HTML and two overlays, to be tried by
 * hand. `SignIn` keeps its input in local state, whereas `WebPages` needs the `Provider` because
 * its number prompt is opened by a flag in the store. The script in the HTML frame posts a
 * message, which is kept in state and printed under the frame.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { HtmlFrame } from '@/platform/outside/webView';
import { updateMobileNumberUIConstraints } from '@/state/slices';
import { store } from '@/state/store';
import { Colors, Strings } from '@/ui/assets';
import { ConnectionInfo, MobileNumberInput } from '@/ui/overlays';
import { BackgroundView, WebViewScreen } from '@/ui/pages';
import { WButton, WText } from '@/ui/widgets';

import { Section } from './Section';

/**
 * The radius is half the minimum height, 22 of 44, which makes the ends of the button round.
 */
const button = { minHeight: 44, minWidth: 160, borderRadius: 22, backgroundColor: Colors.primary };

export function SignIn() {
  const [isSeller, setSeller] = useState(false);
  const [mobileNumber, setNumber] = useState('');
  // The first view runs on the state above, and its two role handlers set the flag rather than
  // flip it, so pressing the same role twice changes nothing. The second view shows the seller's
  // look with a `component` of its own.
  return (
    <Section title="Sign-in page">
      <View style={{ width: '100%', minHeight: 760 }}>
        <BackgroundView
          isSignin
          enableSignInView
          isSeller={isSeller}
          backgroundColor={Colors.buyerAppPrimary}
          Title={Strings.get_ready}
          SubTitle={isSeller ? Strings.log_in_sell_zavu : Strings.log_in_zavu_shopping}
          selectedCountry="IN"
          selectedCountryCode="+91"
          mobileNumber={mobileNumber}
          onChangeText={setNumber}
          asSellerPress={() => setSeller(true)}
          asUserPress={() => setSeller(false)}
        />
      </View>
      <View style={{ width: '100%', minHeight: 560 }}>
        <BackgroundView backgroundColor={Colors.primary} isSeller component={<WText>Code</WText>} />
      </View>
    </Section>
  );
}

/**
 * The length is read just to see whether the access throws, as browsers do for a frame that may
 * not use storage. The `catch` then changes the word, and the line under the frame reads "The text
 * cannot read the storage."
 */
const TEXT = `<p style="font: 15px sans-serif">A text from a <b>server</b> in its own frame</p>
<script>
  let storage = 'can';
  try { localStorage.length } catch { storage = 'cannot' }
  ReactNativeWebView.postMessage(storage + ' read the storage');
</script>`;

/**
 * This goes to the imported `store` directly, so the `Provider` below has to be given the same one
 * for the prompt to notice.
 */
const openPrompt = () =>
  store.dispatch(updateMobileNumberUIConstraints({ [AppConstants.MOBILE_MODAL_IS_VISIBLE]: true }));

export function WebPages() {
  // Decides whether the web view is mounted: `onBack` clears it and so removes the view. The
  // `javascript:` address is a non-empty string too, so that button mounts the view as well.
  const [url, setUrl] = useState('');
  const [message, setMessage] = useState('');
  return (
    <Provider store={store}>
      <Section title="Web pages and overlays">
        <WButton
          label="Open a page"
          containerStyle={button}
          onPress={() => setUrl(`${window.location.origin}/?page`)}
        />
        <WButton
          label="Open no page"
          containerStyle={button}
          onPress={() => setUrl('javascript:alert(1)')}
        />
        <WButton label="Mobile number" containerStyle={button} onPress={openPrompt} />
        {!!url && (
          <View style={{ width: '100%', height: 400 }}>
            <WebViewScreen url={url} onBack={() => setUrl('')} />
          </View>
        )}
        <View style={{ width: '100%', height: 60 }}>
          <HtmlFrame html={TEXT} onMessage={setMessage} />
        </View>
        <WText>The text {message}.</WText>
        <MobileNumberInput
          checkValidMobileNumber={() => undefined}
          stopVerification={() => undefined}
        />
        <ConnectionInfo />
      </Section>
    </Provider>
  );
}
