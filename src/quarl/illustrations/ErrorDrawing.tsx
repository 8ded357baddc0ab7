/*
 * Lays the red sign over the shared slip's lower right edge.
 */
import { Alert } from './Sign';
import { Slip } from './Slip';

export default function ErrorDrawing() {
  return (
    <>
      <Slip />
      <Alert x={112} y={84} radius={16} />
    </>
  );
}
