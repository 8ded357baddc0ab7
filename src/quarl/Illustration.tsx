/*
 * Shows one of a fixed set of drawings by its name. A table holds each drawing's size and
 * component, some bundled and the others loaded on first use. The size serves both as the view box
 * and as the aspect ratio of the frame, so a drawing scales without distortion and its place is
 * kept while it loads.
 */
import { type ComponentType, lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import EmptyDrawing from './illustrations/EmptyDrawing';
import ErrorDrawing from './illustrations/ErrorDrawing';
import RefundDrawing from './illustrations/RefundDrawing';
import SuccessDrawing from './illustrations/SuccessDrawing';
import { CORNER } from './themes';

/**
 * The shape that `lazy` asks for: a module with the component as its default export. A failed
 * import is answered with a component that draws nothing, as `lazy` would otherwise throw the
 * error while rendering, up to the nearest error boundary. `lazy` keeps its first answer, so the
 * empty one stays too.
 */
type LoadDrawing = () => Promise<{ default: ComponentType }>;

/** Loads a drawing when it is first shown; without a connection its place stays empty. */
const later = (load: LoadDrawing) => lazy(() => load().catch(() => ({ default: () => null })));

/**
 * These sizes are the view boxes of the drawings as well as their default widths in px. They have
 * to match the coordinates a drawing uses, or it is cut off or leaves a gap.
 */
const SPOT = { width: 160, height: 120 };
const SCENE = { width: 326, height: 130 };
const DIALOG = { width: 280, height: 142 };
const NEWS = { width: 280, height: 140 };

/**
 * The `lazy` components are made once, here. Made during a render, they would be new each time,
 * and the drawing would mount and load afresh.
 */
const drawings = {
  // These have to be there when nothing more can be loaded, and weigh next to nothing.
  empty: { ...SPOT, Drawing: EmptyDrawing },
  error: { ...SPOT, Drawing: ErrorDrawing },
  refund: { ...SPOT, Drawing: RefundDrawing },
  success: { ...SPOT, Drawing: SuccessDrawing },
  unavailable: { ...SPOT, Drawing: later(() => import('./illustrations/UnavailableDrawing')) },
  document: { ...SPOT, Drawing: later(() => import('./illustrations/DocumentDrawing')) },
  feedback: {
    width: 200,
    height: 132,
    Drawing: later(() => import('./illustrations/FeedbackDrawing')),
  },
  coupon: {
    width: 232,
    height: 143,
    Drawing: later(() => import('./illustrations/CouponDrawing')),
  },
  credits: {
    width: 189,
    height: 136,
    Drawing: later(() => import('./illustrations/CreditsDrawing')),
  },
  notification: {
    width: 82,
    height: 77,
    Drawing: later(() => import('./illustrations/NotificationDrawing')),
  },
  referral: { ...SCENE, Drawing: later(() => import('./illustrations/ReferralDrawing')) },
  social: { ...SCENE, Drawing: later(() => import('./illustrations/SocialDrawing')) },
  inPerson: { ...SCENE, Drawing: later(() => import('./illustrations/InPersonDrawing')) },
  website: { ...SCENE, Drawing: later(() => import('./illustrations/WebsiteDrawing')) },
  integrationBanner: {
    ...SCENE,
    Drawing: later(() => import('./illustrations/IntegrationBanner')),
  },
  linkBanner: { ...SCENE, Drawing: later(() => import('./illustrations/LinkBanner')) },
  mailbox: { ...NEWS, Drawing: later(() => import('./illustrations/MailboxDrawing')) },
  scannedPage: { ...NEWS, Drawing: later(() => import('./illustrations/ScannedPageDrawing')) },
  payments: { ...NEWS, Drawing: later(() => import('./illustrations/PaymentsDrawing')) },
  closedShop: { ...NEWS, Drawing: later(() => import('./illustrations/ClosedShopDrawing')) },
  panCard: { ...NEWS, Drawing: later(() => import('./illustrations/PanCardDrawing')) },
  businessPanCard: {
    ...NEWS,
    Drawing: later(() => import('./illustrations/BusinessPanCardDrawing')),
  },
  storeAdded: { ...DIALOG, Drawing: later(() => import('./illustrations/StoreAddedDrawing')) },
};

/**
 * Names come from the table's keys, so a new entry there is all that a new drawing needs.
 */
export type IllustrationName = keyof typeof drawings;
/**
 * `Object.keys` is typed as plain strings; the cast holds because the table is a literal with just
 * these keys.
 */
export const illustrationNames = Object.keys(drawings) as IllustrationName[];

type IllustrationProps = {
  name: IllustrationName;
  /** In px, or "100%"; the height follows. */
  width?: number | '100%';
};

/** Pictures say nothing that the texts beside them don't, so screen readers pass over them. */
export function Illustration({ name, width }: IllustrationProps) {
  // What is left in `size` is the width and height. A scene of 326 by 130 in a column of 163 px is
  // held to that width by `maxWidth`, and the aspect ratio makes it 65 px high.
  const { Drawing, ...size } = drawings[name];
  return (
    <View
      aria-hidden
      style={[styles.frame, { width: width ?? size.width, aspectRatio: size.width / size.height }]}
    >
      <Svg width="100%" height="100%" viewBox={`0 0 ${size.width} ${size.height}`}>
        <Suspense fallback={null}>
          <Drawing />
        </Suspense>
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { maxWidth: '100%', borderRadius: CORNER, overflow: 'hidden' },
});
