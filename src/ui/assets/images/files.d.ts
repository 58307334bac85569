declare module '*.png' {
  const source: import('react-native').ImageRequireSource;
  export default source;
}

declare module '*.gif' {
  const source: import('react-native').ImageRequireSource;
  export default source;
}

/** Only browsers read these files. */
declare module '*.svg' {
  const source: { uri: string };
  export default source;
}

/** Only browsers read these, too. */
declare module '*.woff2' {
  const face: string;
  export default face;
}
