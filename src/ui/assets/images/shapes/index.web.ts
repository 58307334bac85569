import file from './shapes.svg';

/** A browser reads the shapes from a file of their own, while the app starts. */
export const markupOf = (name: string): string => `<use href="${file.uri}#${name}"/>`;
