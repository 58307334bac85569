/* Draws the bitmaps and animations of assets/images. Run it with `npx tsx scripts/pictures.mjs`. */
import { marks } from '../src/ui/assets/images/marks.ts';
import { animations } from './pictures/animations.mjs';
import { place, rect, saveAnimation, savePicture, scene } from './pictures/canvas.mjs';
import { notAllowed, samples } from './pictures/samples.mjs';
import { scenes } from './pictures/scenes.mjs';
import { screens } from './pictures/screens.mjs';

for (const [file, [width, drawing]] of Object.entries({ ...scenes, ...screens })) {
  savePicture(file, drawing, width);
}
for (const [file, drawing] of Object.entries(samples)) savePicture(file, drawing, 400);
savePicture('image_type_not_allowed.png', notAllowed, 924);
// Android paints it in the colour of the notice.
savePicture('notification_icon.png', scene(48, 48, place(marks.LogoIcon, 6, 3, 36, 42)), 96);

/** The app's mark on a square ground; launchers cut the edges of a layer that has no ground. */
const mark = (ground, share) => {
  const side = 100 * share;
  const start = (100 - side) / 2;
  return scene(100, 100, ground, place(marks.LogoIcon, start, start, side, side));
};
const purple = rect(0, 0, 100, 100, 0, '#7459af');
savePicture('app_icon.png', mark(purple, 0.7), 1024);
savePicture('notice_picture.png', mark(purple, 0.7), 256);
savePicture('app_icon_layer.png', mark('', 0.46), 1024);
savePicture('favicon.png', mark(rect(0, 0, 100, 100, 22, '#7459af'), 0.8), 64);

const bag = { ...marks.LogoIcon, markup: marks.LogoIcon.markup.replaceAll('#fff', '#7459af') };
for (const [file, frames] of Object.entries(animations(bag))) saveAnimation(file, frames);
