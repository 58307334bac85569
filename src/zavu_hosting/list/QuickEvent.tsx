/*
 * Shows a short form over the list and creates an event that starts now. OK checks the fields and
 * sends what the form holds, while SKIP fills them with the account's photo and blanks and sends
 * without a check. Both end in create, which writes into eventForm first, then calls
 * createNewEvent and hands the result to onCreated. The isSending flag from the slice holds back a
 * second request while one is under way.
 */
import dayjs from 'dayjs';
import { Component, createRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import type { ZavuEvent } from '@/model/records/events';
import { AtWork } from '@/services/navigation/work';
import { serverNow } from '@/services/serverClock';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { vendorEventSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { AlertCross, AlertLayer } from '@/ui/alerts';
import { Images } from '@/ui/assets';
import { Form, TextField, type FormErrors, type FormHandle } from '@/ui/forms';
import { MainButton, SideButton, WRow, WText, WView } from '@/ui/widgets';

import { ButtonFields } from '../ButtonFields';
import { step } from '../eventFiles';
import { EventPhoto } from '../EventPhoto';
import { createNewEvent, reportPicture } from '../HostEventActions';
import { eventForm, findNumberError, type EventFields, type EventValues } from '../hostForm';

/**
 * An undefined entry stands for a field without an error. With an image but no title, title gets
 * '*required' and image stays undefined. The result of findNumberError is spread last, so it wins
 * where keys meet.
 */
const findQuickErrors = (values: EventValues): FormErrors<EventValues> => ({
  image: values.image ? undefined : '*Event image is required',
  title: values.title ? undefined : '*required',
  ...findNumberError(values),
});

const connector = connect(
  (state: RootState) => ({
    photo: signedIn(state).photo,
    isSending: vendorEventSlice.read(state)[step.loading],
  }),
  { createNewEvent, reportPicture, write: eventForm.write },
);

interface Props extends ConnectedProps<typeof connector> {
  visible: boolean;
  onClose: () => void;
  onCreated: (event: ZavuEvent) => void;
}

/** Asks for the little that viewers see of an event that goes live at once, or for nothing. */
class QuickEventView extends Component<Props> {
  private readonly form = createRef<FormHandle>();

  create = async (values?: Partial<EventValues>) => {
    // Read once, so that date and startTime come from the same instant and can't fall on two sides
    // of a second or of midnight. It is the server's clock, which a wrongly set phone doesn't
    // shift.
    const now = new Date(serverNow());
    // This must come before createNewEvent, which is handed no field values but only videoMeta.
    // The fixed entries follow the spread, so a caller's values can't replace them. The start is
    // written in 24-hour form: five past two in the afternoon gives 14:05:00.
    this.props.write({
      ...values,
      serviceType: 'product',
      sessionType: 'once',
      eventType: 'zavu',
      date: now,
      startTime: dayjs(now).format('HH:mm:ss'),
    });
    const event = await this.props.createNewEvent({ videoMeta: {} });
    // Without an event in return, onCreated isn't called and the form stays as it is.
    if (event) this.props.onCreated(event);
  };

  onSkip = () => {
    if (this.props.isSending) return;
    const image = this.props.photo ?? '';
    // The blanks are written over whatever the host had typed, so that none of it goes out with a
    // skipped form.
    void this.create({ image, title: '', buttonName: '', buttonLink: '', number: '' });
  };

  onOk = () => {
    // Sending is tested first, so a press during a request doesn't run the check either. An
    // unmounted form has no handle, and then nothing is sent.
    if (!this.props.isSending && this.form.current?.check()) void this.create();
  };

  renderFields = (field: EventFields) => (
    <>
      <EventPhoto {...field('image')} onFailure={this.props.reportPicture} />
      <WText type="name">Event Details:</WText>
      <TextField {...field('title')} icon={Images.EventTitleIcon} placeholder="Title" />
      <ButtonFields field={field} />
    </>
  );

  override render() {
    const { visible, onClose, isSending } = this.props;
    return (
      <AlertLayer visible={visible} label="Event Details" onBack={onClose}>
        <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
          <WView style={styles.form}>
            <Form ref={this.form} of={eventForm} errorsOf={findQuickErrors}>
              {this.renderFields}
            </Form>
            <WRow style={styles.buttons}>
              <WView flex>
                <SideButton label="SKIP" onPress={this.onSkip} disabled={isSending} />
              </WView>
              <WView flex>
                <MainButton label="OK" onPress={this.onOk} isLoading={isSending} />
              </WView>
            </WRow>
          </WView>
        </ScrollView>
        <AlertCross onPress={onClose} />
        {isSending && <AtWork />}
      </AlertLayer>
    );
  }
}

export const QuickEvent = connector(QuickEventView);

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(12) },
  buttons: { gap: Utils.scaleSize(12) },
});
