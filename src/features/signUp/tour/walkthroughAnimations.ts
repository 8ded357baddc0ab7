import WalkthroughAnalyticsAnimation from '../../../../assets/walkthrough/analytics.json';
import WalkthroughPaymentHandleAnimation from '../../../../assets/walkthrough/paymentHandle.json';
import WalkthroughPaymentLinkAnimation from '../../../../assets/walkthrough/paymentLink.json';
import WalkthroughRefundAnimation from '../../../../assets/walkthrough/refund.json';

/** Each begins with nothing on show, so a page whose turn hasn't come needs no picture. */
export const walkthroughAnimations = {
  'page-1': WalkthroughPaymentLinkAnimation,
  'page-2': WalkthroughRefundAnimation,
  'page-3': WalkthroughAnalyticsAnimation,
  'page-4': WalkthroughPaymentHandleAnimation,
};
