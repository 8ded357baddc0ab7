import EmptyDrawing from './EmptyDrawing';
import { Alert } from './Sign';

/** A paper plane that stays on the ground. */
export default function UnavailableDrawing() {
  return (
    <>
      <EmptyDrawing />
      <Alert x={112} y={84} radius={16} />
    </>
  );
}
