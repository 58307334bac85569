/*
 * Collects stars and a text for a shop and sends them as a new review or as a change to an
 * existing one. It opens either by the caller's flag or because the store holds a review of this
 * shop that is being edited, and the form is filled at that moment. Submitting dispatches the
 * matching action, whose outcome comes back through a status in the agent slice and takes the
 * place of the form. Closing must undo both reasons for being open, so it clears the editing
 * fields in the store and tells the caller.
 */
import { Component } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { AtWork } from '@/services/navigation/work';
import { Utils } from '@/services/utils';
import { agentSlice, shoppingSlice, updateShoppingUIConstraints } from '@/state/slices';
import { OnStatus, type SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomAlert } from '@/ui/alerts';
import { Colors, TextStyles } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { FieldAlert } from '@/ui/forms';
import { WText, WView } from '@/ui/widgets';

import { AddReview, EditReview, shopReviews, type ReviewType } from './ReviewActions';
import { StarChoice } from './Stars';

const connector = connect(
  (state: RootState, { vendorId }: { vendorId: string }) => {
    const shopping = shoppingSlice.read(state);
    // The review under change lives in the shopping slice, while the progress of saving it lives
    // in the agent slice.
    const review = shopping[AppConstants.SHOPPING_VENDOR_EDIT_REVIEW_DATA];
    const isEdited = shopping[AppConstants.SHOPPING_VENDOR_IS_EDIT_REVIEW];
    return {
      isSending: Boolean(agentSlice.read(state)[AppConstants.SHOPPING_VENDOR_ADD_REVIEW_LOADING]),
      /** Another shop's page, or an order, can lie above the one where a review is changed. */
      editedReview: isEdited && review?.reviewOn === vendorId ? review : undefined,
    };
  },
  {
    AddReview,
    EditReview,
    refreshReviews: shopReviews.refresh,
    updateShoppingUIConstraints,
  },
);

interface RatingPopupProps extends ConnectedProps<typeof connector> {
  /** Shows the popup for a new review. The card of an own review opens it by itself. */
  isModalVisible: boolean;
  onCloseModal: () => void;
  vendorId: string;
  reviewType: ReviewType;
  storeName?: string;
  storeImage?: string;
  proceedText: string;
}

/**
 * The keys double as the names of the fields that can be at fault.
 */
const ERRORS = { rating: 'Please give rating!', review: 'Please write review!' };

interface State {
  /** 0 while no star is chosen. */
  rating: number;
  review: string;
  error?: keyof typeof ERRORS | undefined;
  /** What became of the review that was sent. */
  result?: SeenStatus | undefined;
}

/**
 * The undefined fields are written out because setState merges: without them, a reopened popup
 * would keep its old error or result.
 */
const EMPTY_FORM: State = { rating: 0, review: '', error: undefined, result: undefined };

const isSaved = (result?: SeenStatus) => result?.status === AppConstants.SUCCESS;

/** Takes a rating and a review of a shop, or the changes to one. */
class RatingPopupView extends Component<RatingPopupProps, State> {
  override state = EMPTY_FORM;

  override componentDidUpdate(previous: RatingPopupProps) {
    // Fills the form only on the step from closed to open. Later updates, such as the change of
    // isSending, must not overwrite what the user has typed.
    if (this.isOpen(this.props) && !this.isOpen(previous)) this.fillForm();
  }

  /**
   * The edited review outlives this component in the store, so leaving the page has to clear it or
   * the popup would count as open on the next visit.
   */
  override componentWillUnmount() {
    this.endEditing();
  }

  isOpen = (props: RatingPopupProps) => props.isModalVisible || Boolean(props.editedReview);

  fillForm() {
    // For a new review there is nothing to take over, so the form starts with 0 stars and no text.
    // A rating that comes as the string '4' becomes the number 4.
    const { rating = 0, review = '' } = this.props.editedReview ?? {};
    this.setState({ ...EMPTY_FORM, rating: Number(rating), review });
  }

  endEditing() {
    // Without a review of this shop under change the store is left alone, as the fields may belong
    // to the popup of another shop.
    if (!this.props.editedReview) return;
    this.props.updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_IS_EDIT_REVIEW]: false,
      [AppConstants.SHOPPING_VENDOR_EDIT_REVIEW_DATA]: undefined,
    });
  }

  closeModal = () => {
    this.endEditing();
    this.props.onCloseModal();
  };

  /**
   * A choice of stars clears only the complaint about stars; onChangeText does the same for the
   * text.
   */
  onStarPress = (rating: number) =>
    this.setState(({ error }) => ({ rating, error: error === 'rating' ? undefined : error }));

  onChangeText = (review: string) =>
    this.setState(({ error }) => ({ review, error: error === 'review' ? undefined : error }));

  onSubmit = () => {
    const { rating, review } = this.state;
    // The button can still be pressed while it reads 'please wait...', so a second press is
    // dropped here.
    if (this.props.isSending) return;
    // One error is shown at a time, stars first: with 0 stars and no text the user is asked for
    // the rating, and for the text on the next try.
    if (!rating) this.setState({ error: 'rating' });
    else if (!review) this.setState({ error: 'review' });
    else void this.onAddReview();
  };

  async onAddReview() {
    const { rating, review } = this.state;
    // Read before the wait, so the refresh below concerns the shop that was reviewed even if the
    // props change meanwhile.
    const { editedReview, vendorId, reviewType } = this.props;
    const saved = await (editedReview
      ? this.props.EditReview(editedReview._id, review, rating)
      : this.props.AddReview(review, rating, vendorId, reviewType));
    // This only reloads the list. The message to the user comes from showResult.
    if (saved) void this.props.refreshReviews(vendorId);
  }

  /** A failure without a text is that of the connection, which has been told of. */
  showResult = (result: SeenStatus) => {
    // An empty status is no outcome. A failure without a message leaves the form as it is, ready
    // to be sent again.
    if (result.status !== AppConstants.EMPTY && (isSaved(result) || result.message)) {
      this.setState({ result });
    }
  };

  /** A review that was not saved can be sent again. */
  leaveResult = () =>
    isSaved(this.state.result) ? this.closeModal() : this.setState({ result: undefined });

  renderForm() {
    const { rating, review, error } = this.state;
    return (
      <>
        <StarChoice rating={rating} onChoose={this.onStarPress} />
        <TextInput
          multiline
          accessibilityLabel="Write a review"
          placeholder="Write a review"
          placeholderTextColor={Colors.primary}
          value={review}
          onChangeText={this.onChangeText}
          underlineColorAndroid={Colors.transparent}
          style={styles.review}
        />
        {!!review && <AtWork />}
        {error && <FieldAlert>{ERRORS[error]}</FieldAlert>}
      </>
    );
  }

  /**
   * An arrow function, since the alert is handed it as a value and it still needs this component's
   * props and state.
   */
  renderBody = () => {
    const { storeImage, storeName } = this.props;
    const { result } = this.state;
    return (
      <WView style={styles.body}>
        <Photo uri={storeImage} style={styles.shop} />
        <WText type="name" center lines={2}>
          {storeName}
        </WText>
        {result ? (
          <WText type="label" center lines={0} accessibilityRole="alert" style={styles.result}>
            {result.message || AppConstants.OOPS}
          </WText>
        ) : (
          this.renderForm()
        )}
      </WView>
    );
  };

  override render() {
    const { proceedText, isSending } = this.props;
    const isOpen = this.isOpen(this.props);
    // The same button sends the form or, once there is a result, leaves it: after a success the
    // popup closes, after a failure the form returns with its text and stars intact.
    const button = this.state.result
      ? { singleBtnTxt: 'GOT IT', onPressSingleClose: this.leaveResult }
      : {
          singleBtnTxt: isSending ? 'please wait...' : proceedText,
          onPressSingleClose: this.onSubmit,
        };
    // The status is watched only while the popup is open, because the field is shared and a closed
    // popup of another page should not react to it.
    return (
      <>
        <CustomAlert
          isModalVisible={isOpen}
          title="Write a review"
          component={this.renderBody}
          isShowSingleBtn
          btnWidth="100%"
          {...button}
          isCrossCloseBtn
          handdleCrossCloseBtn={this.closeModal}
        />
        {isOpen && (
          <OnStatus
            slice={agentSlice}
            field={AppConstants.SHOPPING_VENDOR_ADD_REVIEW_STATUS}
            do={this.showResult}
          />
        )}
      </>
    );
  }
}

export const RatingPopup = connector(RatingPopupView);

const styles = StyleSheet.create({
  body: { gap: Utils.scaleSize(10), paddingTop: Utils.scaleSize(10) },
  shop: {
    alignSelf: 'center',
    width: Utils.scaleSize(70),
    height: Utils.scaleSize(70),
    borderRadius: Utils.scaleSize(5),
  },
  review: {
    ...TextStyles.body,
    height: Utils.scaleSize(80),
    padding: Utils.scaleSize(8),
    borderWidth: 2,
    borderRadius: Utils.scaleSize(6),
    borderColor: Colors.purpleBorder,
    textAlignVertical: 'top',
  },
  result: { paddingVertical: Utils.scaleSize(16) },
});
