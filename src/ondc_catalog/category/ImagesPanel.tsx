/*
 * Shows a full-screen panel in which the seller collects the pictures of a product. Pictures
 * picked from the gallery and typed addresses both pass through add, which trims them to the free
 * places. Additions, removals and cancelling each hand uploadImages the complete new list, and the
 * result comes back as props from the catalogue slice. The panel itself remembers just the typed
 * address and whether the last addition was too large.
 */
import { Component, createRef } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { pickPictures, type PickedFile } from '@/platform/media/pictures';
import { StillOpen } from '@/platform/StillOpen';
import { Utils } from '@/services/utils';
import { ondcCatalogSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { FieldAlert, FormLine, FormScroll } from '@/ui/forms';
import { BaseModal, MainButton, SideButton, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { Notice } from '../Guidelines';
import { AddImage } from '../images/AddImage';
import { ProductImage } from '../images/ProductImage';
import { MOST_IMAGES, TOO_MANY_IMAGES, uploadImages } from '../productImages';

const connector = connect(
  (state: RootState) => {
    const catalog = ondcCatalogSlice.read(state);
    return {
      product_images: catalog[AppConstants.ONDC_CATALOG_PRODUCT_IMAGES],
      images_loading: catalog[AppConstants.ONDC_CATALOG_PRODUCT_IMAGES_LOADING],
    };
  },
  { uploadImages },
);

type Props = ConnectedProps<typeof connector> & {
  visible: boolean;
  onClose: () => void;
};

interface State {
  imageURL: string;
  product_images_exceeded_error: boolean;
}

/** Where a product gets its pictures: of the gallery, or by their address. */
class ImagesPanelView extends Component<Props, State> {
  override state: State = { imageURL: '', product_images_exceeded_error: false };

  /**
   * Read after the gallery closes, to tell whether this panel is still mounted.
   */
  private readonly stillOpen = createRef<true>();

  /** As many as there is room for. */
  add(images: (PickedFile | string)[]) {
    const { product_images } = this.props;
    // With room for two, a choice of five adds the first two and shows the error; with no room,
    // the list stays as it was.
    const room = MOST_IMAGES - product_images.length;
    this.setState({ product_images_exceeded_error: images.length > room });
    // The present pictures go first, which keeps the front image in its place.
    this.props.uploadImages([...product_images, ...images.slice(0, room)]);
  }

  onSelectMultipleImages = async () => {
    // The gallery may offer the full number even if some places are taken, as add cuts the
    // surplus. A failed pick becomes undefined and changes nothing.
    const picked = await pickPictures({ most: MOST_IMAGES }).catch(() => undefined);
    // By now, the form can be that of another product.
    if (picked && this.stillOpen.current) this.add(picked);
  };

  /**
   * The text goes in as a plain string next to picked files, and the input is emptied for the next
   * address.
   */
  onAddImagesURL = () => {
    this.add([this.state.imageURL]);
    this.setState({ imageURL: '' });
  };

  /**
   * Removes by position and not by value, so that of two equal pictures just the pressed one goes.
   * The error is cleared because a place has become free.
   */
  onRemove = (index: number) => {
    this.setState({ product_images_exceeded_error: false });
    this.props.uploadImages(this.props.product_images.filter((_, place) => place !== index));
  };

  /**
   * Cancelling empties the whole list, including pictures that were there before the panel was
   * opened. CONTINUE is the button that closes the panel and keeps them.
   */
  onCancleModal = () => {
    this.props.uploadImages([]);
    this.props.onClose();
  };

  /**
   * The tile for adding stays at the end of the strip even when the list is full; add then reports
   * the surplus. Numbers are shown from 1, while onRemove takes the index from 0.
   */
  renderImages() {
    return (
      <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.images}>
        {this.props.product_images.map((image, index) => (
          <ProductImage
            key={index}
            image={image}
            label={`Picture ${index + 1}`}
            number={index + 1}
            onRemove={() => this.onRemove(index)}
          />
        ))}
        <AddImage label="Add pictures" onPress={() => void this.onSelectMultipleImages()} />
      </ScrollView>
    );
  }

  renderAddress() {
    const { imageURL } = this.state;
    // ADD is disabled while the input is empty, so an empty text never becomes a picture.
    return (
      <>
        <WText type="body" center>
          ----------OR----------
        </WText>
        <WText type="label">Add Image URL</WText>
        <WRow dial={4} style={styles.address}>
          <WView flex>
            <FormLine
              placeholder="Enter Image URL"
              keyboardType="url"
              autoCapitalize="none"
              value={imageURL}
              onChange={(text) => this.setState({ imageURL: text })}
            />
          </WView>
          <SideButton label="ADD" disabled={!imageURL} onPress={this.onAddImagesURL} />
        </WRow>
      </>
    );
  }

  renderPanel() {
    // The close icon does the same as CANCEL. Both are disabled during an upload, as is CONTINUE,
    // so none of the three can empty the list or close the panel while pictures are on their way.
    // Without pictures CONTINUE is gray but still closes; the step behind the panel does the
    // check.
    const { product_images, images_loading, onClose } = this.props;
    return (
      <>
        <WRow dial={4} spaceBetween style={styles.bar}>
          <WText type="title">Products in a catalog</WText>
          <WTouchable
            dial={5}
            accessibilityLabel="Close"
            disabled={images_loading}
            onPress={this.onCancleModal}
            style={styles.close}
          >
            {Images.CloseBtnIcon}
          </WTouchable>
        </WRow>
        <FormScroll>
          <WView style={styles.content}>
            <WText type="body" lines={0}>
              Please add the front image first for your product and then you can add multiple images
              for the same product.
            </WText>
            <Notice>You can add minimum 1 and maximum 9 products to create a catalog</Notice>
            {this.state.product_images_exceeded_error && <FieldAlert>{TOO_MANY_IMAGES}</FieldAlert>}
            {this.renderImages()}
            {this.renderAddress()}
            <WText type="label" color={Colors.darkRed}>
              Image type which are not allowed
            </WText>
            <Image
              source={Images.ImageTypeNotAllowed}
              resizeMode="contain"
              accessibilityLabel="Examples of pictures that are not allowed"
              style={styles.forbidden}
            />
          </WView>
        </FormScroll>
        <WRow style={styles.buttons}>
          <WView flex>
            <SideButton label="CANCEL" disabled={images_loading} onPress={this.onCancleModal} />
          </WView>
          <WView flex>
            <MainButton
              label="CONTINUE"
              color={product_images.length ? Colors.primary : Colors.orderExpiredGrayColor}
              isLoading={images_loading}
              disabled={images_loading}
              onPress={onClose}
            />
          </WView>
        </WRow>
      </>
    );
  }

  /**
   * StillOpen stands beside the modal and not within it, so its ref follows the life of the panel
   * component and not the visibility of the modal.
   */
  override render() {
    return (
      <>
        <StillOpen ref={this.stillOpen} />
        <BaseModal
          isFullScreen
          visible={this.props.visible}
          modalTitle="Products in a catalog"
          component={this.renderPanel()}
        />
      </>
    );
  }
}

export const ImagesPanel = connector(ImagesPanelView);

/**
 * The negative margin of strip cancels the padding of content, and images puts the same 16 back
 * inside the scroll area. Change these three together, or the first picture no longer lines up
 * with the text.
 */
const styles = StyleSheet.create({
  bar: { paddingLeft: Utils.scaleSize(16) },
  close: { width: 48, height: 48 },
  content: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(16) },
  /** Pictures leave it at the edges of the display. */
  strip: { marginHorizontal: -Utils.scaleSize(16) },
  images: {
    gap: Utils.scaleSize(12),
    paddingHorizontal: Utils.scaleSize(16),
    paddingTop: Utils.scaleSize(8),
  },
  address: { gap: Utils.scaleSize(10) },
  forbidden: { width: '100%', height: Utils.scaleSize(190) },
  buttons: { gap: Utils.scaleSize(10), padding: Utils.scaleSize(16) },
});
