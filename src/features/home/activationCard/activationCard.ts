import type { TextKey } from '#/i18n/TextKey';
import type { CardPicture } from './cardPictures';
import type { UpiNews } from './upiNews';

/** Where a press on a card leads. */
export type CardAction =
  | 'startForms'
  | 'completeKyc'
  | 'reviewDetails'
  | 'submitRemainingDetails'
  | 'answerQuestions'
  | 'contactSupport'
  | 'acknowledge';

/** What one card says about the merchant's activation. */
export type ActivationCard = {
  title: TextKey;
  /** Shown instead of the title, which is then only sent to analytics. */
  heading?: TextKey;
  text?: TextKey;
  points?: readonly TextKey[];
  /** Tells, with a link to the terms, that the company can't take this business. */
  isNotSupported?: boolean;
  /** Goes into the texts that name an amount. */
  amount?: number | string;
  /** In rupees. Both amounts and a bar stand in the title's place. */
  limitUse?: { received: number; limit: number };
  strip?: CardStrip;
  picture?: CardPicture;
  /** Stands above the title. */
  topPicture?: CardPicture;
  upiNews?: UpiNews;
  footer?: TextKey;
  action?: CardAction;
  /** Analytics counts the press itself, and not only what it leads to. */
  isPressCounted?: boolean;
};

export type CardStrip = 'positive' | 'warning' | 'negative';
