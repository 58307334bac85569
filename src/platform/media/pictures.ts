/*
 * Opens the phone's picker or camera and turns what comes back into one plain description of a
 * file. Single pictures pass through a check for a closed picker and then the conversion to JPEG;
 * several go through the same conversion one by one. Videos are described as the picker hands them
 * over, without a conversion here.
 */
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { Platform } from 'react-native';

import { keptAlive } from '../outside/keptAlive';
import {
  jpegName,
  PICK_CANCELLED,
  type PickedFile,
  type PictureOptions,
  type PicturesOptions,
} from './pictures.types';
import { readPictures } from './readPictures';

export { PICK_CANCELLED, type PickedFile, type PictureOptions } from './pictures.types';

const JPEG = 'image/jpeg';

/**
 * With `crop: true` the person cuts freely and no aspect is set; a frame of 300 by 200 asks for
 * the aspect 3:2.
 */
function pickerOptions({ crop }: PictureOptions): ImagePicker.ImagePickerOptions {
  const frame = typeof crop === 'object' ? crop : undefined;
  return {
    mediaTypes: 'images',
    // iOS cuts to squares only, which would spoil the photo of a document.
    allowsEditing: Platform.OS === 'ios' ? frame !== undefined : Boolean(crop),
    ...(frame && { aspect: [frame.width, frame.height] }),
  };
}

/**
 * A closed picker gives null for its assets, which ends here as an error that callers can tell by
 * its message.
 */
function assetOf({ assets }: ImagePicker.ImagePickerResult): ImagePicker.ImagePickerAsset {
  const [asset] = assets ?? [];
  if (!asset) throw new Error(PICK_CANCELLED);
  return asset;
}

/**
 * The given type counts only where the picker names none. Likewise the file itself is asked for
 * its size only when the picker doesn't tell it, and a name or duration that is missing leaves out
 * its field.
 */
function asPicked(asset: ImagePicker.ImagePickerAsset, mime: string): PickedFile {
  const { uri, width, height, fileName, fileSize, duration } = asset;
  return {
    path: uri,
    mime: asset.mimeType ?? mime,
    ...(fileName && { filename: fileName }),
    size: fileSize ?? new File(uri).size,
    width,
    height,
    ...(duration && { duration }),
  };
}

async function asJpeg(
  asset: ImagePicker.ImagePickerAsset,
  { crop, quality }: PictureOptions,
): Promise<PickedFile> {
  const frame = typeof crop === 'object' ? crop : undefined;
  // Encoding a JPEG again would cost quality and time, so it is passed on as it is. A free crop
  // needs no work here either, since the picker has already cut the picture.
  if (!frame && quality === undefined && asset.mimeType === JPEG) return asPicked(asset, JPEG);
  const work = ImageManipulator.manipulate(asset.uri);
  const image = await (frame ? work.resize(frame) : work).renderAsync();
  // Without a wish for quality, other formats are saved with the least compression.
  const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality ?? 1 });
  // The phone would hold them until the script's next clean-up.
  work.release();
  image.release();
  // Describes the new file, not the one picked: its size is read anew, and `front.heic` becomes
  // `front.jpg`.
  return {
    path: saved.uri,
    mime: JPEG,
    ...(asset.fileName && { filename: jpegName(asset.fileName) }),
    size: new File(saved.uri).size,
    width: saved.width,
    height: saved.height,
  };
}

/** Pictures come as JPEG. Every picker rejects with `PICK_CANCELLED` when the person closes it. */
export async function pickPicture(options: PictureOptions = {}): Promise<PickedFile> {
  const result = await keptAlive(() => ImagePicker.launchImageLibraryAsync(pickerOptions(options)));
  return asJpeg(assetOf(result), options);
}

/** Lets the person choose as many as he likes, or `most` where the system can count them. */
export async function pickPictures({ most = 0, quality }: PicturesOptions = {}): Promise<
  PickedFile[]
> {
  // A limit of 0 means no limit to the picker.
  const { assets } = await keptAlive(() =>
    ImagePicker.launchImageLibraryAsync({
      mediaTypes: 'images',
      allowsMultipleSelection: true,
      selectionLimit: most,
      orderedSelection: true,
    }),
  );
  if (!assets) throw new Error(PICK_CANCELLED);
  // A picture that can't be converted is left out, so the result can be shorter than the choice,
  // or empty.
  return readPictures(assets, (asset) => asJpeg(asset, { quality }));
}

export async function takePicture(options: PictureOptions = {}): Promise<PickedFile> {
  const { granted } = await ImagePicker.requestCameraPermissionsAsync();
  // Differs from `PICK_CANCELLED`, so a caller can tell a refused permission from a closed camera.
  if (!granted) throw new Error('The camera may not be used');
  const result = await keptAlive(() => ImagePicker.launchCameraAsync(pickerOptions(options)));
  return asJpeg(assetOf(result), options);
}

export async function pickVideo(): Promise<PickedFile> {
  const result = await keptAlive(() =>
    ImagePicker.launchImageLibraryAsync({
      mediaTypes: 'videos',
      // iPhones record .mov files. With a preset, the picker exports them as .mp4.
      videoExportPreset: ImagePicker.VideoExportPreset.H264_1920x1080,
    }),
  );
  return asPicked(assetOf(result), 'video/mp4');
}
