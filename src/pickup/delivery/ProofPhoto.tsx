import { StyleSheet } from 'react-native';

import type { FileField, HeldFile } from '@/model/records/files';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { addressOf } from '@/state/uploads';
import { Photo } from '@/ui/cards';
import { PictureUpload, SendAgain, type PictureUploadProps } from '@/ui/forms/pictures';
import { MainButton, SideButton, WText, WView } from '@/ui/widgets';

interface ProofPhotoProps extends Pick<PictureUploadProps, 'onFailure'> {
  /** Asks for a photo while there is none. */
  title?: string;
  /** The photo that the order carries already. */
  stored: string | undefined;
  value: HeldFile;
  onChange: (photo: FileField) => void;
  /** The order is being changed. */
  isSaving: boolean;
  /** Puts the photo, which the server has by then, on the order. */
  onSave: () => void;
}

/** The photo by which a seller proves that an order has arrived. */
export const ProofPhoto = ({
  title,
  stored,
  value,
  onChange,
  isSaving,
  onSave,
  onFailure,
}: ProofPhotoProps) => (
  <PictureUpload
    value={value}
    onChange={onChange}
    onFailure={onFailure}
    options={{ crop: true, quality: 0.3 }}
    hasCamera
    galleryName="Photo Gallery"
  >
    {({ uri, isSending, isWaiting, choose, send }) => (
      <WView dial={5} style={styles.block}>
        {!!title && !uri && !stored && <WText type="heading">{title}</WText>}
        <Photo uri={uri || stored || EnvironmentConfig.dummyImgUrl} style={styles.photo} />
        <SideButton
          label="Select Image"
          disabled={isSaving}
          isLoading={isSending}
          onPress={choose}
        />
        {isWaiting && <SendAgain onPress={send} />}
        {!!addressOf(value) && (
          <MainButton label="Upload Image" isLoading={isSaving} onPress={onSave} />
        )}
      </WView>
    )}
  </PictureUpload>
);

const styles = StyleSheet.create({
  block: { gap: Utils.scaleSize(10) },
  photo: { width: 90, height: 90, borderRadius: 10 },
});
