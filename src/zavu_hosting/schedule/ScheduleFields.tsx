/*
 * Lays out the fields of an event in order: host, title, picture, purpose, button and, unless it
 * goes live at once, the start. It holds no values itself: field ties each input to the form, and
 * the store receives the upload flags and the paired change of button name and link. The verdict
 * on the link is worked out by the screen and only passes through.
 */
import { useDispatch, useSelector } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { optionsOf } from '@/services/options';
import { signedIn } from '@/state/signedIn';
import { updateUserEventUIConstraints } from '@/state/slices';
import type { AppDispatch } from '@/state/store';
import { Images } from '@/ui/assets';
import { ChoiceField, TextField } from '@/ui/forms';
import { PictureField } from '@/ui/forms/pictures';
import { WText } from '@/ui/widgets';

import { StartFields } from '../StartFields';
import { ButtonChoice, type Verdict } from './ButtonChoice';
import { HostFields } from './HostFields';
import { profileLink, userEventForm, type UserEventFields } from './userEventForm';

const { USER_EVENT_IMAGE_LOADING, USER_EVENT_PROFILE_IMAGE_LOADING } = AppConstants;

/**
 * Built once at module level, so each render passes the same options.
 */
const purposes = optionsOf(['Informative', 'Entertainment', 'Promotion', 'Affiliate Marketing']);

interface ScheduleFieldsProps {
  field: UserEventFields;
  /** The event goes live at once, so that it needs no start. */
  isLive: boolean;
  verdict: Verdict | undefined;
}

export function ScheduleFields({ field, isLive, verdict }: ScheduleFieldsProps) {
  const user = useSelector(signedIn);
  const dispatch = useDispatch<AppDispatch>();
  // Gives a picture field the callback that records its upload under its own flag. With separate
  // flags, a portrait that finishes first does not clear the flag of an event photo still being
  // sent. The screen disables its main button while either is set.
  const mark = (
    flag: typeof USER_EVENT_IMAGE_LOADING | typeof USER_EVENT_PROFILE_IMAGE_LOADING,
  ) => ({
    onSending: (isSending: boolean) =>
      dispatch(updateUserEventUIConstraints({ [flag]: isSending })),
  });
  return (
    <>
      <HostFields
        image={{
          ...field('hostImage'),
          ...mark(USER_EVENT_PROFILE_IMAGE_LOADING),
          original: user.photo,
        }}
        name={field('hostName')}
      />
      <WText type="note">** All fields are mandatory</WText>
      <TextField {...field('title')} icon={Images.EventTitleIcon} placeholder="Event Title" />
      <PictureField
        {...field('image')}
        {...mark(USER_EVENT_IMAGE_LOADING)}
        label="Upload Event Photo"
      />
      <ChoiceField
        {...field('purpose')}
        options={purposes}
        placeholder="Purpose"
        icon={Images.EventCategoryIcon}
      />
      <ButtonChoice
        field={field}
        ownLink={profileLink(user)}
        verdict={verdict}
        onChoose={(buttonName, buttonLink) =>
          dispatch(userEventForm.write({ buttonName, buttonLink }))
        }
      />
      {!isLive && (
        <>
          <WText type="heading">SCHEDULE EVENT</WText>
          <StartFields date={field('date')} startTime={field('startTime')} isTimeApart />
        </>
      )}
    </>
  );
}
