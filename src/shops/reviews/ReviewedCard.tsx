/*
 * Shows one review with its writer, stars, date and text, and gives the writer controls to change
 * or delete it. Editing happens elsewhere: the card only puts the review into the shopping slice,
 * which opens the rating popup of that shop. Deleting is confirmed here first, then dispatched,
 * and the list is reloaded by the caller once it succeeded. The loading flag and the status of a
 * deletion are shared by all cards through the agent slice, so each card remembers whether the
 * request was its own.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ReviewRecord } from '@/model/records/shops';
import { EnvironmentConfig } from '@/services/config';
import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { agentSlice, updateShoppingUIConstraints } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomAlert, failureAlert, StatusAlert } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WRow, WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

import { FoldedText } from '../FoldedText';
import { delete_review } from './ReviewActions';
import { Stars } from './Stars';

const connector = connect(
  (state: RootState) => ({
    viewerId: signedIn(state)._id,
    isDeleting: agentSlice.read(state)[AppConstants.SHOPPING_VENDOR_DELETE_REVIEW_LOADING],
  }),
  { delete_review, updateShoppingUIConstraints },
);

interface ReviewedCardProps extends ConnectedProps<typeof connector> {
  item: ReviewRecord;
  vendorId: string;
  /** Reloads the list after the review was deleted. */
  onRefresh: () => void;
}

interface State {
  isAsking: boolean;
}

/** A review of a shop, which its writer can change and delete. */
class ReviewedCardView extends Component<ReviewedCardProps, State> {
  override state: State = { isAsking: false };

  /** The outcome of a deletion concerns only the card that asked for it. */
  private hasAsked = false;

  get isOwn() {
    const { item, viewerId } = this.props;
    // The check for an id matters: without it, a viewer who has none would own a review that has
    // no writer, as undefined equals undefined.
    return Boolean(viewerId) && item.reviewBy === viewerId;
  }

  /**
   * The shop's id is written into the copy as reviewOn because the popup opens only when that
   * equals its own vendorId.
   */
  editReview = () =>
    this.props.updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_IS_EDIT_REVIEW]: true,
      [AppConstants.SHOPPING_VENDOR_EDIT_REVIEW_DATA]: {
        ...this.props.item,
        reviewOn: this.props.vendorId,
      },
    });

  onPressOpenAlert = () => this.setState({ isAsking: true });

  onPressDiscardAlert = () => this.setState({ isAsking: false });

  onRemoveReview = async () => {
    // The flag covers a deletion from any card, so only one runs at a time.
    if (this.props.isDeleting) return;
    // The question closes before the request starts, so it is not still open when a failure has to
    // be shown.
    this.setState({ isAsking: false });
    // Set before the dispatch and cleared after it has settled, which is the span in which a
    // failure is taken as this card's own. It is a plain field because nothing drawn depends on
    // it.
    this.hasAsked = true;
    const isDeleted = await this.props.delete_review(this.props.item._id);
    this.hasAsked = false;
    // An undefined result means that the review was not deleted, and the list then stays as it is.
    if (isDeleted) this.props.onRefresh();
  };

  /**
   * Returning undefined shows no alert, which is what cards that did not ask do with the shared
   * status.
   */
  failureOfDeletion = (status: SeenStatus) => {
    const alert = this.hasAsked && failureAlert(status);
    return alert ? { ...alert, alertType: AppConstants.DELETE } : undefined;
  };

  /**
   * As the flag is shared, the spinner replaces the bin on each of the viewer's own cards while
   * one review is being deleted.
   */
  renderControls() {
    return (
      <WRow dial={4} style={styles.controls}>
        <WTouchable onPress={this.editReview} accessibilityLabel="Edit review">
          {Images.Pencil}
        </WTouchable>
        <WView style={styles.divider} />
        <WTouchable onPress={this.onPressOpenAlert} accessibilityLabel="Delete review">
          {this.props.isDeleting ? <WSpinner color={Colors.primary} /> : Images.RemoveIcon}
        </WTouchable>
      </WRow>
    );
  }

  /**
   * Drawn only for the viewer's own review, so other cards do not watch the status at all.
   */
  renderAlerts() {
    return (
      <>
        <CustomAlert
          isModalVisible={this.state.isAsking}
          alertType={AppConstants.DELETE}
          title="Are you sure you want to remove this review?"
          proceedText={AppConstants.YES}
          onPressProceed={() => void this.onRemoveReview()}
          OnPressDiscard={this.onPressDiscardAlert}
        />
        <StatusAlert
          slice={agentSlice}
          field={AppConstants.SHOPPING_VENDOR_DELETE_REVIEW_STATUS}
          alertFor={this.failureOfDeletion}
        />
      </>
    );
  }

  override render() {
    // The defaults cover a review without text or stars: it shows an empty text and a rating of 0.
    // The writer may be missing too, in which case the name stays blank and the dummy photo is
    // used, as it is for an empty photo address.
    const { reviewByUserData: writer, review = '', rating = 0, createdAt } = this.props.item;
    const { isOwn } = this;
    return (
      <WRow style={styles.card}>
        <Photo uri={writer?.photo || EnvironmentConfig.dummyImgUrl} style={styles.photo} />
        <WView flex style={styles.body}>
          <WRow dial={4} spaceBetween>
            <WText type="name" style={[styles.name, isOwn && styles.ownName]}>
              {writer?.name}
            </WText>
            {isOwn && this.renderControls()}
          </WRow>
          <WRow dial={4} style={styles.facts}>
            <Stars rating={Number(rating)} />
            <WText type="note" color={Colors.text_color_light_dark}>
              {formatDate(createdAt, 'DD MMMM, YYYY')}
            </WText>
          </WRow>
          <FoldedText text={review} more="see more" less="see less" type="body" />
        </WView>
        {isOwn && this.renderAlerts()}
      </WRow>
    );
  }
}

export const ReviewedCard = connector(ReviewedCardView);

/**
 * The name may shrink, so a long one leaves room for the pencil and the bin.
 */
const styles = StyleSheet.create({
  card: {
    gap: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(14),
    paddingVertical: Utils.scaleSize(12),
  },
  photo: circle(35),
  body: { gap: Utils.scaleSize(3) },
  name: { flexShrink: 1 },
  ownName: { color: Colors.purple_color },
  controls: { gap: Utils.scaleSize(12), marginLeft: Utils.scaleSize(10) },
  divider: { width: 1, height: Utils.scaleSize(14), backgroundColor: Colors.light_color },
  facts: { gap: Utils.scaleSize(6) },
});
