/** The page has its picture from the start, see public/index.html. */
export const keepSplash = (): void => undefined;

export const closeSplash = (): void => document.getElementById('splash')?.remove();
