/**
 * All that opens after Home, in one file: what two files share would load with the start.
 * Each area runs when it is first asked for.
 */
import { screens as accountUpdates } from './accountUpdatesScreens';
import { screens as activation } from './activationScreens';
import { screens as app } from './appScreens';
import { screens as paymentLinks } from './paymentLinksScreens';
import { screens as products } from './productsScreens';
import { screens as search } from './searchScreens';
import { screens as settings } from './settingsScreens';
import { screens as settlements } from './settlementsScreens';

export const laterScreens = {
  accountUpdates: () => accountUpdates,
  activation: () => activation,
  app: () => app,
  paymentLinks: () => paymentLinks,
  products: () => products,
  search: () => search,
  settings: () => settings,
  settlements: () => settlements,
};
