import { NoticeFloor } from '#/quarl/NoticeFloor';
import { useIsInFront } from '#/routes/useIsInFront';

/** Put into a bar at the foot of a screen, keeps notices above it while the screen is in front. */
export function ScreenFloor() {
  return useIsInFront() && <NoticeFloor />;
}
