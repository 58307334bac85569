import Cropper from 'cropperjs';

import { element, showDialog } from './browserDialog';
import { PICK_CANCELLED } from '../media/pictures.types';

/** A part of a picture, in its own pixels. */
export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

const HANDLES = ['n', 'e', 's', 'w', 'ne', 'nw', 'se', 'sw'];

/** Handles wide enough for a finger. */
const STYLE = `
cropper-handle[action^='n'] { top: -22px; height: 44px; }
cropper-handle[action^='s'] { bottom: -22px; height: 44px; }
cropper-handle[action$='e-resize'] { right: -22px; width: 44px; }
cropper-handle[action$='w-resize'] { left: -22px; width: 44px; }
`;

const TEMPLATE = `
<cropper-canvas>
  <cropper-image></cropper-image>
  <cropper-shade></cropper-shade>
  <cropper-selection movable resizable outlined theme-color="#fff">
    <cropper-grid role="grid" covered></cropper-grid>
    <cropper-handle action="move" theme-color="transparent"></cropper-handle>
    ${HANDLES.map((side) => `<cropper-handle action="${side}-resize" theme-color="#fff"></cropper-handle>`).join('')}
  </cropper-selection>
</cropper-canvas>`;

/** The largest size of the picture that leaves room for the dialog's texts and buttons. */
function shownSize({ naturalWidth, naturalHeight }: HTMLImageElement) {
  const width = Math.min(272, window.innerWidth - 88);
  const scale = Math.min(width / naturalWidth, (window.innerHeight - 220) / naturalHeight);
  return { scale, width: naturalWidth * scale, height: naturalHeight * scale };
}

/** The largest frame of this shape, in the middle; the whole picture for a free shape. */
function firstFrame({ width, height }: { width: number; height: number }, shape: number): Area {
  const frame = shape
    ? { width: Math.min(width, height * shape), height: Math.min(height, width / shape) }
    : { width, height };
  return { x: (width - frame.width) / 2, y: (height - frame.height) / 2, ...frame };
}

/** Lets the person choose a part of the picture, of a given width per height or of any shape. */
export function chooseArea(image: HTMLImageElement, shape = 0): Promise<Area> {
  const shown = shownSize(image);
  const place = element('div', {}, element('style', { textContent: STYLE }));
  const cropper = new Cropper(image, { container: place, template: TEMPLATE });
  const canvas = cropper.getCropperCanvas();
  const selection = cropper.getCropperSelection();
  if (!canvas || !selection) throw new Error('This browser can not crop pictures');
  canvas.style.cssText = `width: ${shown.width}px; height: ${shown.height}px; margin: auto`;

  return new Promise((resolve, reject) => {
    const choose = () => {
      const { scale } = shown;
      const { x, y, width, height } = selection;
      resolve({ x: x / scale, y: y / scale, width: width / scale, height: height / scale });
    };
    showDialog({
      title: 'Crop the picture',
      content: [place],
      buttons: [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Choose', onPress: choose },
      ],
      cancelable: true,
      onClose: () => reject(new Error(PICK_CANCELLED)), // Without effect once an area is chosen.
    });

    const first = firstFrame(shown, shape);
    selection.$change(first.x, first.y, first.width, first.height);
    if (shape) selection.aspectRatio = shape;
    selection.addEventListener('change', (event) => {
      const { x, y, width, height } = (event as CustomEvent<Area>).detail;
      const inside = x >= 0 && y >= 0 && x + width <= shown.width && y + height <= shown.height;
      if (!inside) event.preventDefault();
    });
  });
}
