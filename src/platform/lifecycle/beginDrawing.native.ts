/** A phone asks for the app as soon as the script has run, and has to find it registered by then. */
export function beginDrawing(draw: () => void) {
  draw();
}
