import { Component, createRef, type ReactNode } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import type { FileField, HeldFile, UploadedFile } from '@/model/records/files';
import { showAlert } from '@/platform/dialogs/alerts';
import {
  PICK_CANCELLED,
  pickPicture,
  takePicture,
  type PickedFile,
  type PictureOptions,
} from '@/platform/media/pictures';
import { StillOpen } from '@/platform/StillOpen';
import { isUnsent, storeFile, uriOf } from '@/state/uploads';

/** What most forms say when a picture could not be taken or picked. */
export const NO_PERMISSION = 'Please give the permission for camera from app settings.';

/** Taken with the camera, picked among those that are there, stored on the server. */
export type PictureStep = 'take' | 'pick' | 'store';

export interface PictureUploadProps {
  value: HeldFile;
  /** Receives the picked picture, and once more when the server has stored it. */
  onChange: (picture: FileField) => void;
  options?: PictureOptions;
  /** Asks whether to take a new picture or one that is there. Only the latter is cropped. */
  hasCamera?: boolean;
  /** What the second choice is called then. */
  galleryName?: string;
  /** Brings it to the server and resolves with its address, if not like other pictures. */
  storeWith?: (picture: PickedFile) => Promise<Partial<UploadedFile> | undefined>;
  /** It stays on the device until its form is sent. */
  isSentLater?: boolean;
  /** What is there again once a picked picture is removed. */
  original?: string;
  /** The picture is on its way to the server, or not any more. */
  onSending?: (isSending: boolean) => void;
  /** A picture could not be picked or stored. The message can be empty. */
  onFailure?: (message: string, step: PictureStep) => void;
}

export interface PictureState {
  /** Where it can be shown from. */
  uri: string | undefined;
  isSending: boolean;
  /** It has not reached the server, and waits for `send`. */
  isWaiting: boolean;
  choose: () => void;
  send: () => void;
  /** Missing while there is nothing to remove. */
  remove: (() => void) | undefined;
}

const connector = connect(null, { storeFile });

interface Props extends PictureUploadProps, ConnectedProps<typeof connector> {
  children: (picture: PictureState) => ReactNode;
}

interface State {
  isSending: boolean;
}

/** Has a picture chosen, and brings it to the server while the form is filled in further. */
class PictureUploadView extends Component<Props, State> {
  override state: State = { isSending: false };

  private readonly stillOpen = createRef<true>();

  override componentDidMount() {
    void this.send();
  }

  override componentDidUpdate({ value }: Props, { isSending }: State) {
    if (this.props.value !== value) void this.send();
    if (this.state.isSending !== isSending) this.props.onSending?.(this.state.isSending);
  }

  send = async () => {
    const { value: picture, isSentLater, onFailure, storeFile, storeWith = storeFile } = this.props;
    const isSending = isUnsent(picture) && !isSentLater;
    this.setState({ isSending });
    if (!isSending) return;
    const isCurrent = () => Boolean(this.stillOpen.current) && this.props.value === picture;
    try {
      const stored = await storeWith(picture);
      if (stored && isCurrent()) this.props.onChange({ ...picture, ...stored });
    } catch (error) {
      if (isCurrent()) onFailure?.((error as Error).message, 'store');
    }
    if (isCurrent()) this.setState({ isSending: false });
  };

  async pick(step: 'take' | 'pick') {
    const { options } = this.props;
    try {
      const picture = await (step === 'take'
        ? takePicture({ ...options, crop: false })
        : pickPicture(options));
      // By now, the form can be that of something else.
      if (this.stillOpen.current) this.props.onChange(picture);
    } catch (error) {
      const { message } = error as Error;
      if (message !== PICK_CANCELLED) this.props.onFailure?.(message, step);
    }
  }

  choose = () => {
    if (!this.props.hasCamera) return void this.pick('pick');
    showAlert({
      title: 'Choose Action',
      buttons: [
        { text: 'Camera', onPress: () => void this.pick('take') },
        {
          text: this.props.galleryName ?? 'Photo Library',
          onPress: () => void this.pick('pick'),
        },
        { text: 'Cancel', style: 'cancel' },
      ],
      cancelable: true,
    });
  };

  override render() {
    const { value, original = '', isSentLater, onChange, children } = this.props;
    const { isSending } = this.state;
    const uri = uriOf(value);
    return (
      <>
        <StillOpen ref={this.stillOpen} />
        {children({
          uri,
          isSending,
          isWaiting: isUnsent(value) && !isSending && !isSentLater,
          choose: this.choose,
          send: () => void this.send(),
          remove: uri && uri !== original ? () => onChange(original) : undefined,
        })}
      </>
    );
  }
}

export const PictureUpload = connector(PictureUploadView);
