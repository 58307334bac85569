/*
 * Checks the drawn pictures through the public collection: allImages first makes the pictures of
 * the lazy sets, isValidElement drops the bitmaps, and the drawing behind each remaining element
 * is examined as text before they are rendered together.
 */
import { isValidElement, type ReactElement } from 'react';
import { act, create } from 'react-test-renderer';

import { allImages, Images } from '.';
import type { Drawing } from './drawing';

const drawingOf = (image: unknown) => (image as ReactElement<{ drawing: Drawing }>).props.drawing;

const TAGS = ['circle', 'ellipse', 'g', 'path', 'rect'];

function isSound({ markup, width, height }: Drawing) {
  const tags = Array.from(markup.matchAll(/<(\w+)/g), ([, tag = '']) => tag);
  const known = tags.every((tag) => TAGS.includes(tag));
  // A missing colour or a failed sum ends up as a word inside a template string, such as a fill of
  // undefined, so the text is searched for those words. A NaN size fails too, because NaN > 0 is
  // false.
  return known && !/undefined|NaN|Infinity|\[object/.test(markup) && Math.min(width, height) > 0;
}

test('every drawing is sound markup of a visible size', () => {
  const drawn = allImages().filter(([, image]) => isValidElement(image));
  // Comparing names with an empty list makes a failure print the broken entries.
  expect(drawn.filter(([, image]) => !isSound(drawingOf(image))).map(([name]) => name)).toEqual([]);
  act(() => void create(<>{drawn.map(([, image]) => image as ReactElement)}</>));
});

test('one drawing serves several entries at their own sizes and colours', () => {
  const [red, small] = [drawingOf(Images.CrossIcon), drawingOf(Images.CrossSmallIcon)];
  const larger = drawingOf(Images.modalCrossIcon);
  expect(red.markup).toContain('fill="red"');
  expect(small.markup).not.toContain('red');
  expect(small.markup).toBe(larger.markup);
  expect(small.width).toBeLessThan(larger.width);
});
