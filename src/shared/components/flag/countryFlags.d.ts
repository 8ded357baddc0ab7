/**
 * Types each single-flag import as a default-exported string of SVG markup.
 */
declare module 'country-flag-icons/string/3x2/*' {
  const drawing: string;
  export default drawing;
}
