/**
 * Types each single flag's module as a string by default export.
 */
declare module 'country-flag-icons/string/1x1/*' {
  const picture: string;
  export default picture;
}
