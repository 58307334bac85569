/*
 * Runs the picking of several pictures with a picker and a converter that are made up. The
 * converter writes down its steps or throws for one picture, which shows the order of the work and
 * what a failure leaves behind.
 */
import { ImageManipulator } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { Alert } from 'react-native';

import { pickPictures } from './pictures';

// The size of a picture is read from this class; here it is undefined, and no test looks at it.
jest.mock('expo-file-system', () => ({ File: class {} }));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  ImageManipulator: { manipulate: jest.fn() },
}));
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));

it('converts picked pictures one after another, and frees their memory', async () => {
  const names = ['front', 'back', 'side'];
  // Without a mimeType they don't pass for JPEG, so each goes through the converter.
  const assets = names.map((name) => ({ uri: `${name}.heic`, fileName: `${name}.heic` }));
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets } as never);
  const steps: string[] = [];
  jest.spyOn(ImageManipulator, 'manipulate').mockImplementation((uri) => {
    steps.push(`load ${uri as string}`);
    const saveAsync = async () => {
      steps.push(`save ${uri as string}`);
      return { uri };
    };
    // The loaded work and the rendered image share this function, hence two releases for each
    // picture below.
    const release = () => steps.push(`release ${uri as string}`);
    return { release, renderAsync: async () => ({ saveAsync, release }) } as never;
  });

  const pictures = await pickPictures({ most: 9 });
  expect(launchImageLibraryAsync).toHaveBeenCalledWith(
    expect.objectContaining({ selectionLimit: 9 }),
  );
  expect(pictures.map(({ filename }) => filename)).toEqual(['front.jpg', 'back.jpg', 'side.jpg']);
  // All four steps of one picture come before the next is loaded, so only one is held in memory at
  // a time.
  expect(steps).toEqual(
    names.flatMap((name) =>
      ['load', 'save', 'release', 'release'].map((step) => `${step} ${name}.heic`),
    ),
  );
});

it('keeps the others when a picture can not be read, and tells of it', async () => {
  const assets = ['front', 'broken', 'side'].map((name) => ({ uri: name, fileName: name }));
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets } as never);
  jest.spyOn(ImageManipulator, 'manipulate').mockImplementation((uri) => {
    // Thrown inside an async function, it becomes a rejection, which leaves out this picture
    // alone.
    if (uri === 'broken') throw new Error('Unknown format');
    const release = () => undefined;
    const saveAsync = async () => ({ uri });
    return { release, renderAsync: async () => ({ saveAsync, release }) } as never;
  });
  const tell = jest.spyOn(Alert, 'alert');
  expect((await pickPictures()).map(({ path }) => path)).toEqual(['front', 'side']);
  expect(tell.mock.calls[0]?.[0]).toBe('1 of 3 pictures can not be shown');
});
