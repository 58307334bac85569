import type * as Sizes from './sizes';

/** The scale is taken when the module loads, so each screen needs it afresh. */
export function sizesOn([width, height, density]: readonly [number, number, number]) {
  jest.resetModules();
  const native = require('react-native') as typeof import('react-native');
  jest.spyOn(native.Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });
  jest
    .spyOn(native.PixelRatio, 'roundToNearestPixel')
    .mockImplementation((size) => Math.round(size * density) / density);
  return require('./sizes') as typeof Sizes;
}
