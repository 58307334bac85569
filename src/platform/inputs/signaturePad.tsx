/*
 * Wraps a signature canvas that answers through callbacks and offers its drawing as a promise
 * instead. A read stores its resolver and asks the canvas, which then reports either a data URL,
 * saved as a file in the cache, or that it is empty.
 */
import { File, Paths } from 'expo-file-system';
import { useImperativeHandle, useRef } from 'react';
import { Image, View } from 'react-native';
import SignatureCanvas, { type SignatureViewRef } from 'react-native-signature-canvas';

import type { PickedFile } from '../media/pictures.types';
import { PEN, SIGNATURE, type SignaturePadProps } from './signaturePad.types';

export type { SignaturePadHandle, SignaturePadProps } from './signaturePad.types';

/** The library draws buttons and a frame of its own. */
const BARE =
  '.m-signature-pad { border: 0; box-shadow: none } .m-signature-pad--footer { display: none }';

async function save(dataUrl: string): Promise<PickedFile> {
  // The name is fixed, so a new signature takes the place of the last one in the cache.
  const file = new File(Paths.cache, 'signature.png');
  // Only what follows the comma is base64; the part before it names the type and would spoil the
  // file.
  file.write(dataUrl.slice(dataUrl.indexOf(',') + 1), { encoding: 'base64' });
  const { width, height } = await Image.getSize(dataUrl);
  return { ...SIGNATURE, path: file.uri, size: file.size, width, height };
}

/** A field to sign in with a finger. */
export function SignaturePad({ ref, height, onDrawing }: SignaturePadProps) {
  const canvas = useRef<SignatureViewRef>(null);
  // Gets the promise of the saved file, so a read waits for the saving and fails if that fails.
  // Called with nothing, it answers for an empty pad.
  const answer = useRef<(drawing?: Promise<PickedFile>) => void>(undefined);

  useImperativeHandle(ref, () => ({
    clear: () => canvas.current?.clearSignature(),
    read: () =>
      new Promise((resolve) => {
        answer.current = resolve;
        canvas.current?.readSignature();
      }),
  }));

  return (
    <View style={{ height }}>
      <SignatureCanvas
        ref={canvas}
        penColor={PEN}
        backgroundColor="#ffffff"
        trimWhitespace
        webStyle={BARE}
        onBegin={() => onDrawing(true)}
        onEnd={() => onDrawing(false)}
        onOK={(dataUrl) => answer.current?.(save(dataUrl))}
        onEmpty={() => answer.current?.()}
      />
    </View>
  );
}
