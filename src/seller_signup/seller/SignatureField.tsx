/*
 * Shows a drawing pad until the store has an address for the signature, then the picture at that
 * address. Save reads the pad and uploads the drawing. No local flag switches the view: it follows
 * the stored address, so a signature from an earlier visit shows at once. Retry and Clear drop the
 * stored picture and so lead back to the pad.
 */
import { Component, createRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { showAlert } from '@/platform/dialogs/alerts';
import { SignaturePad, type SignaturePadHandle } from '@/platform/inputs/signaturePad';
import { Utils } from '@/services/utils';
import { sellerProfileLoginSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { addressOf } from '@/state/uploads';
import { Colors } from '@/ui/assets';
import { WButton, WRow, WText } from '@/ui/widgets';

import { dropImages, uploadImage } from '../SellerProfileActions';

const { SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_DECLARATION_SIGN: SIGNATURE } = AppConstants;

/**
 * `addressOf` turns the stored entry into the address that `Image` loads. Without one, the pad is
 * drawn.
 */
const connector = connect(
  (state: RootState) => ({
    gst_declaration_sign: addressOf(sellerProfileLoginSlice.read(state)[SIGNATURE]),
  }),
  { dropImages, uploadImage },
);

interface Props extends ConnectedProps<typeof connector> {
  /**
   * Passed straight to the pad. `DeclarationModal` uses it to hold the scrolling during a stroke.
   */
  onDrawing: (isDrawing: boolean) => void;
}

interface State {
  /**
   * Covers reading the pad as well as the upload, and shows on Save only.
   */
  isSaving: boolean;
}

/** The seller's signature: a pad to draw it on, then the stored picture. */
class SignatureFieldView extends Component<Props, State> {
  override state: State = { isSaving: false };

  /**
   * Null while the stored picture is shown, since the pad isn't mounted then; hence the `?.` at
   * its uses.
   */
  private readonly pad = createRef<SignaturePadHandle>();

  /**
   * Ends in one of three ways: the drawing is handed to the upload, an alert asks for a signature,
   * or an alert reports that something threw.
   */
  handleEnd = async () => {
    this.setState({ isSaving: true });
    try {
      // Has to be awaited before the upload, which needs the picture. An empty result, or no pad,
      // leads to the first alert and sends nothing.
      const picture = await this.pad.current?.read();
      if (picture) await this.props.uploadImage('gst_signature', picture);
      else showAlert({ title: 'Please provide and save signature  before submitting' });
    } catch {
      // The device has no room for the drawing.
      showAlert({ title: 'Upload image issue' });
    }
    // Reached after a failure too, because the catch doesn't throw again. Otherwise Save would go
    // on loading.
    this.setState({ isSaving: false });
  };

  /**
   * Once the address is gone from the store, `render` returns to the pad.
   */
  onRetry = () => this.props.dropImages('gst_signature');

  /**
   * Wipes the strokes, frees Save and drops the stored entry, so that pad and store start over
   * together.
   */
  handleClear = () => {
    this.pad.current?.clear();
    this.setState({ isSaving: false });
    this.onRetry();
  };

  renderPad() {
    return (
      <>
        <View style={styles.pad}>
          <SignaturePad ref={this.pad} height={120} onDrawing={this.props.onDrawing} />
        </View>
        <WRow spaceBetween>
          <TextButton label="Clear" onPress={this.handleClear} />
          <TextButton
            label="Save"
            onPress={() => void this.handleEnd()}
            isLoading={this.state.isSaving}
          />
        </WRow>
      </>
    );
  }

  /**
   * The address decides alone; an empty one counts as no signature.
   */
  override render() {
    const { gst_declaration_sign: uri } = this.props;
    return (
      <View>
        <WText type="name">Signature:</WText>
        {uri ? (
          <>
            <Image
              source={{ uri }}
              accessibilityLabel="Signature"
              resizeMode="contain"
              style={styles.picture}
            />
            <TextButton label="Retry" onPress={this.onRetry} />
          </>
        ) : (
          this.renderPad()
        )}
      </View>
    );
  }
}

interface TextButtonProps {
  label: string;
  onPress: () => void;
  /**
   * Left out by Clear and Retry, which have no waiting state.
   */
  isLoading?: boolean;
}

/**
 * Defined below the class that uses it, as are the styles. That works because `render` runs only
 * after the whole module has loaded.
 */
const TextButton = (props: TextButtonProps) => (
  <WButton {...props} color={Colors.primary} containerStyle={styles.button} />
);

export const SignatureField = connector(SignatureFieldView);

const styles = StyleSheet.create({
  pad: {
    marginTop: Utils.scaleSize(6),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: 100 },
  button: { alignSelf: 'flex-start', minWidth: 64, minHeight: 44 },
});
