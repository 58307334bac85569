/*
 * Draws the fields of a new video and decides what a press on the upload button does. The values
 * live in `uploadForm` in the store, and `Form` hands each field its binding through
 * `renderFields`. Submitting first looks for a problem with the video, then lets the form check
 * itself, and only then starts `publishVideo`, whose loading flag and progress come back through
 * `connect` to the button. The role of the signed-in user decides which extra fields appear.
 */
import { sortBy } from 'es-toolkit/array/sortBy';
import { Component, createRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { optionOf, optionsOf } from '@/services/options';
import { AtWork } from '@/services/navigation/work';
import { Utils } from '@/services/utils';
import { isSellerRole, signedIn } from '@/state/signedIn';
import { uploadVideoSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { DropDownInput, Form, FormScroll, TextField, type FormHandle } from '@/ui/forms';
import { NO_PERMISSION, type PictureStep } from '@/ui/forms/pictures';
import { MainButton, WView } from '@/ui/widgets';

import { ProductPanel } from './ProductPanel';
import { TagInput } from './TagInput';
import { getCategoryList, publishVideo, refuse } from './UploadActions';
import {
  findUploadErrors,
  findVideoProblem,
  hasProduct,
  linkInput,
  uploadForm,
  type UploadFields,
} from './uploadForm';
import { VideoField } from './VideoField';

const buttonNames = optionsOf(['Buy Now', 'Visit Page', 'Follow Me', 'Join Us']);

const connector = connect(
  (state: RootState) => {
    const upload = uploadVideoSlice.read(state);
    const values = uploadForm.read(state);
    // The progress is stored as text or as a number; it is converted here because the button
    // compares it and calls `toFixed`.
    return {
      video: values.video,
      hasProduct: hasProduct(values),
      role: signedIn(state).role,
      categories: upload[AppConstants.UPLOAD_VIDEO_CATEGORIES],
      isLoadingCategories: upload[AppConstants.UPLOAD_VIDEO_GET_CATEGORIES_REQUEST_LOADING],
      isUploading: upload[AppConstants.UPLOAD_VIDEO_REQUEST_LOADING],
      progress: Number(upload[AppConstants.UPLOAD_VIDEO_PROGRESS]),
    };
  },
  { firebaseAnalyticsAction, getCategoryList, publishVideo, refuse },
);

interface State {
  isProductOpen: boolean;
}

/** What a new video needs: who sells can add a product to it, and who recommends a button. */
class UploadVideoFormView extends Component<ConnectedProps<typeof connector>, State> {
  override state: State = { isProductOpen: false };

  /**
   * Gives `submit` access to the form's own `check`, as the form is rendered as a child.
   */
  private readonly form = createRef<FormHandle>();

  /**
   * Works from the previous state, so two quick presses open and close the panel instead of both
   * opening it.
   */
  toggleProduct = () => this.setState(({ isProductOpen }) => ({ isProductOpen: !isProductOpen }));

  loadMissingCategories = () => {
    // The page already asks for the categories on focus. This makes up for a request that brought
    // none, for instance without a connection.
    if (!this.props.categories.length) void this.props.getCategoryList();
  };

  /**
   * Only a failure to store the picture shows its own message, or 'Please try again' if that is
   * empty. A failure at any other step is told as a missing permission.
   */
  reportPicture = (message: string, failed: PictureStep) =>
    this.props.refuse(failed === 'store' ? message || 'Please try again' : NO_PERMISSION);

  submit = () => {
    const { video, isUploading } = this.props;
    this.props.firebaseAnalyticsAction('Video_upload_submit');
    // Takes the focus from the tag field, which then adds the tag still being typed, before
    // `publishVideo` reads the form.
    Keyboard.dismiss();
    // Comes after the analytics event, so a press during an upload is counted too but starts
    // nothing.
    if (isUploading) return;
    // Without a video there is no problem to find here, and the check of the form runs instead.
    const problem = video && findVideoProblem(video);
    if (problem) this.props.refuse(problem);
    else if (this.form.current?.check()) void this.props.publishVideo();
    // What is missing could be a part of the product.
    else this.setState({ isProductOpen: this.props.hasProduct });
  };

  /**
   * The link is the same `buttonLink` field that the product panel uses, so both fill one value of
   * the form.
   */
  renderButton = (field: UploadFields) => (
    <>
      <DropDownInput
        categories={buttonNames}
        value={optionOf(field('buttonName').value)}
        onChange={({ value = '' }) => field('buttonName').onChange(value)}
        placeholder="Button Name"
      />
      <TextField {...field('buttonLink')} {...linkInput} />
    </>
  );

  renderFields = (field: UploadFields) => {
    const { role, categories, isLoadingCategories } = this.props;
    // Bound by hand, because the drop-down passes on an option where the form keeps its text. The
    // view around it takes the ref, and `collapsable={false}` keeps Android from removing that
    // view as mere layout.
    const category = field('category');
    return (
      <>
        <VideoField {...field('video')} />
        <TextField {...field('title')} is_icon={false} placeholder="Video Title" />
        <View ref={category.ref} collapsable={false}>
          <DropDownInput
            categories={sortBy([...categories], ['value'])}
            value={optionOf(category.value)}
            onChange={({ value = '' }) => category.onChange(value)}
            onPress={this.loadMissingCategories}
            loading={isLoadingCategories}
            isError={category.isError}
            placeholder="Select Category"
          />
        </View>
        <TagInput {...field('tags')} placeholder="Enter Tag" />
        {role === 'influencer' && this.renderButton(field)}
        {isSellerRole({ role }) && (
          <ProductPanel
            field={field}
            isOpen={this.state.isProductOpen}
            onToggle={this.toggleProduct}
            onFailure={this.reportPicture}
          />
        )}
      </>
    );
  };

  /**
   * A progress of 42.5 reads 'Uploading 42.50%' without a spinner, since the number already moves.
   * At 0 or 100 the spinner shows while the upload goes on. `uploadVideo` sets the progress back
   * to 0 when it ends, so the steps after it read 'Video Processing...'.
   */
  renderSubmit() {
    const { isUploading, progress } = this.props;
    const label = isUploading ? 'Video Processing...' : 'UPLOAD VIDEO';
    return (
      <MainButton
        label={progress ? `Uploading ${progress.toFixed(2)}%` : label}
        onPress={this.submit}
        isLoading={isUploading && !(progress > 0 && progress < 100)}
      />
    );
  }

  /**
   * `AtWork` is mounted for as long as a video is on the form, not just while it is being sent.
   */
  override render() {
    return (
      <FormScroll>
        <WView style={styles.form}>
          <Form ref={this.form} of={uploadForm} errorsOf={findUploadErrors}>
            {this.renderFields}
          </Form>
          {this.renderSubmit()}
          {!!this.props.video && <AtWork />}
        </WView>
      </FormScroll>
    );
  }
}

export const UploadVideoForm = connector(UploadVideoFormView);

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(16) },
});
