/*
 * Draws a signature on a canvas and hands out just the part with lines on it. The effect creates
 * the pad and fits the canvas to its shown size; a read cuts the drawing out, encodes it as a PNG
 * and returns an object URL for it. Until the effect has run, clearing does nothing and reading
 * gives undefined.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import Pad from 'signature_pad';

import type { PickedFile } from '../media/pictures.types';
import { PEN, SIGNATURE, type SignaturePadProps } from './signaturePad.types';

export type { SignaturePadHandle, SignaturePadProps } from './signaturePad.types';

/** Half a line, and a little white around it. */
const MARGIN = 6;

/** The part of the canvas with the lines on it. */
function cut(canvas: HTMLCanvasElement, pad: Pad): HTMLCanvasElement {
  // There must be at least one point, since the minimum of none is Infinity; read checks for an
  // empty pad first. Points are in CSS pixels, like clientWidth.
  const points = pad.toData().flatMap((line) => line.points);
  const across = points.map(({ x }) => x);
  const down = points.map(({ y }) => y);
  // Kept within the canvas: a leftmost point at 50 gives 44, one at 4 gives 0.
  const left = Math.max(0, Math.min(...across) - MARGIN);
  const top = Math.max(0, Math.min(...down) - MARGIN);
  const width = Math.min(canvas.clientWidth, Math.max(...across) + MARGIN) - left;
  const height = Math.min(canvas.clientHeight, Math.max(...down) + MARGIN) - top;

  // A canvas shown 300 wide with 600 pixels has a scale of 2, so a part 100 wide becomes 200
  // pixels.
  const scale = canvas.width / canvas.clientWidth;
  const part = document.createElement('canvas');
  part.width = Math.round(width * scale);
  part.height = Math.round(height * scale);
  // Moves the whole drawing up and left until the part's corner is at 0, 0; the rest falls outside
  // and is dropped.
  part.getContext('2d')?.drawImage(canvas, -left * scale, -top * scale);
  return part;
}

async function save(canvas: HTMLCanvasElement): Promise<PickedFile> {
  const { width, height } = canvas;
  const content = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve));
  if (!content) throw new Error('This browser can not store drawings');
  return { ...SIGNATURE, path: URL.createObjectURL(content), size: content.size, width, height };
}

/** A field to sign in with a finger, which scrolls nothing while it draws. */
export function SignaturePad({ ref, height }: SignaturePadProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const pad = useRef<Pad>(null);

  useEffect(() => {
    const view = canvas.current;
    if (!view) return;
    const lines = new Pad(view, { penColor: PEN, backgroundColor: '#fff' });
    pad.current = lines;
    // A canvas has as many points as it is told, however large it is shown.
    const size = new ResizeObserver(() => {
      // Setting a size wipes the canvas and its scale, so scaling and redrawing must follow, in
      // this order. The observer also reports once when it starts, which gives the canvas its
      // first size.
      view.width = view.clientWidth * devicePixelRatio;
      view.height = view.clientHeight * devicePixelRatio;
      view.getContext('2d')?.scale(devicePixelRatio, devicePixelRatio);
      lines.redraw();
    });
    size.observe(view);
    return () => {
      size.disconnect();
      lines.off();
    };
  }, []);

  useImperativeHandle(ref, () => ({
    clear: () => pad.current?.clear(),
    read: async () => {
      if (!canvas.current || !pad.current || pad.current.isEmpty()) return undefined;
      return save(cut(canvas.current, pad.current));
    },
  }));

  return <canvas ref={canvas} aria-label="Signature" style={{ width: '100%', height }} />;
}
