/*
 * Draws the fields of an event and starts its creation or its change. The values live in the
 * store: `Form` hands each renderer a `field` function that gives a control its props, and the
 * connector reads the values that decide which fields are shown. Pressing the button checks the
 * form first and then dispatches one of two actions, depending on `event_id`. Their flag and
 * upload progress come back through the same slice and drive the button.
 */
import { Component, createRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { VideoMeta } from '@/model/records/events';
import { Utils } from '@/services/utils';
import { vendorEventSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { addressOf } from '@/state/uploads';
import { Images } from '@/ui/assets';
import { ChoiceField, Form, FormScroll, TextField, type FormHandle } from '@/ui/forms';
import { MainButton, WView } from '@/ui/widgets';

import { ButtonFields } from '../ButtonFields';
import { step } from '../eventFiles';
import { EventPhoto } from '../EventPhoto';
import { createNewEvent, editEvent, reportPicture } from '../HostEventActions';
import { eventForm, findEventErrors, type EventFields, type EventValues } from '../hostForm';
import { StartFields } from '../StartFields';
import { RecordedVideo, VideoChoice } from './EventVideo';

const categories = [
  { label: 'Riri', value: 'zavu' },
  { label: 'Video', value: 'video' },
] as const;

const serviceTypes = [
  { label: 'Link', value: 'product' },
  { label: 'Lead Form', value: 'service' },
] as const;

const sessionTypes = [
  { label: 'Once', value: 'once' },
  { label: 'Daily', value: 'daily' },
] as const;

const connector = connect(
  (state: RootState) => {
    const events = vendorEventSlice.read(state);
    // The form's own values are read here too, since `renderFields` has to add and remove fields
    // as they change.
    const { eventType, serviceType, video } = eventForm.read(state);
    return {
      isSending: events[step.loading],
      progress: Number(events[AppConstants.VENDOR_CREATE_EVENT_PROGRESS_LOADING]),
      isVideo: eventType === 'video',
      hasLink: serviceType === 'product',
      video,
    };
  },
  { createNewEvent, editEvent, reportPicture, write: eventForm.write },
);

interface Props extends ConnectedProps<typeof connector> {
  /** '' for a new event. */
  event_id: string;
  label: string;
  video_meta_data?: VideoMeta;
}

/** What an event needs, new or not. */
class CreateEventFormView extends Component<Props> {
  private readonly form = createRef<FormHandle>();

  /**
   * The order matters: a press during a request ends before the check, and nothing is dispatched
   * until the mounted form finds no errors. A new event is scheduled unless it is a video.
   */
  onCreateEvent = () => {
    const { event_id, video_meta_data, isSending, isVideo } = this.props;
    Keyboard.dismiss();
    if (isSending || !this.form.current?.check()) return;
    if (event_id) void this.props.editEvent(event_id, video_meta_data);
    else void this.props.createNewEvent({ isScheduled: !isVideo });
  };

  /** Nothing stays that the form doesn't show any more. */
  chooseCategory = (eventType: EventValues['eventType']) =>
    this.props.write({ eventType, sessionType: '' });

  /**
   * A lead form has no button, so its name, link and number are emptied along with the fields that
   * showed them. Otherwise they would still go into the record. Choosing a link leaves them as
   * they are.
   */
  chooseService = (serviceType: EventValues['serviceType']) =>
    this.props.write({
      serviceType,
      ...(serviceType === 'service' && { buttonName: '', buttonLink: '', number: '' }),
    });

  renderCategory = (field: EventFields) => {
    // An empty category shows as 'zavu', the same default that `recordOf` sends, so the host sees
    // what will be stored even if he never touches the field.
    const category = field('eventType');
    const shared = { placeholder: 'Select Category', icon: Images.EventCategoryIcon };
    const value = category.value || 'zavu';
    // The category of an existing event can't be changed: it is shown as plain text, found by its
    // value among the options.
    if (this.props.event_id) {
      const { label } = categories.find((option) => option.value === value) ?? {};
      return <TextField {...shared} label="Category" editable={false} value={label} />;
    }
    return (
      <ChoiceField
        {...category}
        {...shared}
        value={value}
        onChange={this.chooseCategory}
        options={categories}
      />
    );
  };

  /**
   * Only a new event can choose a video. An existing one plays the video it has, or shows nothing
   * without one.
   */
  renderVideo = (field: EventFields) => {
    const { event_id, video } = this.props;
    if (!event_id) return <VideoChoice {...field('video')} />;
    return !!video && <RecordedVideo uri={addressOf(video)} />;
  };

  renderFields = (field: EventFields) => {
    const { isVideo, hasLink, reportPicture } = this.props;
    return (
      <>
        <EventPhoto {...field('image')} onFailure={reportPicture} />
        <TextField {...field('title')} icon={Images.EventTitleIcon} placeholder="Title" />
        {this.renderCategory(field)}
        <ChoiceField
          {...field('serviceType')}
          onChange={this.chooseService}
          options={serviceTypes}
          placeholder="Service Type"
          icon={Images.EventServiceIcon}
        />
        {isVideo && (
          <ChoiceField
            {...field('sessionType')}
            options={sessionTypes}
            placeholder="Session Type"
            icon={Images.EventRepeatIcon}
          />
        )}
        <StartFields date={field('date')} startTime={field('startTime')} />
        {hasLink && <ButtonFields field={field} />}
        {isVideo && this.renderVideo(field)}
      </>
    );
  };

  /**
   * At 42.5 the button reads "Uploading 42.50%" and isn't marked as loading, because the number
   * shows the progress. At 0 and from 100 on there is no progress to see, so `isLoading` marks the
   * rest of the request.
   */
  override render() {
    const { label, isSending, progress } = this.props;
    return (
      <FormScroll>
        <WView style={styles.form}>
          <Form ref={this.form} of={eventForm} errorsOf={findEventErrors}>
            {this.renderFields}
          </Form>
          <MainButton
            label={progress > 0 ? `Uploading ${progress.toFixed(2)}%` : label}
            onPress={this.onCreateEvent}
            isLoading={isSending && !(progress > 0 && progress < 100)}
          />
        </WView>
      </FormScroll>
    );
  }
}

export const CreateEventForm = connector(CreateEventFormView);

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(16) },
});
