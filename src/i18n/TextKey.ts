import type accountUpdates from './en/accountUpdates.json';
import type activation from './en/activation.json';
import type home from './en/home.json';
import type lists from './en/lists.json';
import type onboarding from './en/onboarding.json';
import type paymentLinks from './en/paymentLinks.json';
import type products from './en/products.json';
import type settings from './en/settings.json';
import type settlements from './en/settlements.json';
import type shell from './en/shell.json';
import type signIn from './en/signIn.json';
import type start from './en/start.json';
import type transactions from './en/transactions.json';

type Paths<Texts> = {
  [Key in keyof Texts & string]: Texts[Key] extends string ? Key : `${Key}.${Paths<Texts[Key]>}`;
}[keyof Texts & string];

/**
 * Every text of the catalogue by its path, such as "snackbars.retry". The catalogue is the
 * company's and stays whole, so it also has texts that no screen shows.
 */
export type TextKey =
  | Paths<typeof accountUpdates>
  | Paths<typeof activation>
  | Paths<typeof home>
  | Paths<typeof lists>
  | Paths<typeof onboarding>
  | Paths<typeof paymentLinks>
  | Paths<typeof products>
  | Paths<typeof settings>
  | Paths<typeof settlements>
  | Paths<typeof shell>
  | Paths<typeof signIn>
  | Paths<typeof start>
  | Paths<typeof transactions>;
