import { showCompileErrors } from './compileErrors';

/**
 * Draws in a task of its own. What the app has asked the server before leaves as soon as the present
 * one ends, and its answers come while the rest of the app starts.
 */
export function beginDrawing(draw: () => void) {
  setTimeout(draw);
}

if (process.env.NODE_ENV === 'development') showCompileErrors();
