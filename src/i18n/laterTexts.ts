/**
 * Loading this module adds every text that the first screens do without. The app only loads it
 * beside a screen file: whatever imported it would bring it to the start.
 */
import { addTexts } from './catalogues';
import accountUpdates from './en/accountUpdates.json';
import activation from './en/activation.json';
import home from './en/home.json';
import lists from './en/lists.json';
import onboarding from './en/onboarding.json';
import paymentLinks from './en/paymentLinks.json';
import products from './en/products.json';
import settings from './en/settings.json';
import settlements from './en/settlements.json';
import shell from './en/shell.json';
import signIn from './en/signIn.json';
import transactions from './en/transactions.json';

declare const module: { hot: { accept: () => void } };

addTexts('en', {
  ...accountUpdates,
  ...activation,
  ...home,
  ...lists,
  ...onboarding,
  ...paymentLinks,
  ...products,
  ...settings,
  ...settlements,
  ...shell,
  ...signIn,
  ...transactions,
});

// A text that changes goes straight to the open page.
if (process.env.NODE_ENV === 'development') module.hot.accept();
