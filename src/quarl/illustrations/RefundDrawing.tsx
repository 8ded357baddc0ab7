/*
 * Lays the green tick over the shared slip's lower right edge.
 */
import { Tick } from './Sign';
import { Slip } from './Slip';

export default function RefundDrawing() {
  return (
    <>
      <Slip />
      <Tick x={112} y={84} radius={16} />
    </>
  );
}
