/*
 * Holds the fixed content of the catalogue: how each entry looks, and which entries share a card.
 * Both tables are joined by the entry's type, which `productCards` lists and `entryLooks` turns
 * into an icon and two translation keys. Most icons come from `productIcons`, so they change
 * together with the other users of that table.
 */
import type { TextKey } from '#/i18n/TextKey';
import type { IllustrationName } from '#/quarl/Illustration';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { ExternalLink } from '#/quarl/icons/ExternalLink';
import { PaymentLink } from '#/quarl/icons/PaymentLink';
import { productIcons } from './productLooks';
import type { PaymentsProduct, PaymentsProductType } from './supportedProducts';

/** The handle is no product of the server's list, and stands among them all the same. */
export type ProductEntry = PaymentsProduct | { type: 'PAYMENT_HANDLE' };
type EntryType = PaymentsProductType | 'PAYMENT_HANDLE';

type EntryLook = { icon: OldIcon; title: TextKey; description: TextKey };

/**
 * The `Record` makes the compiler ask for a look whenever a type is added. `payment_link` has an
 * icon of its own here, because the handle takes the `PaymentLink` icon that `productIcons` gives
 * to payment links.
 */
export const entryLooks: Record<EntryType, EntryLook> = {
  PAYMENT_HANDLE: {
    icon: PaymentLink,
    title: 'products.phTitle',
    description: 'products.phDescription',
  },
  payment_link: {
    icon: ExternalLink,
    title: 'products.plTitle',
    description: 'products.plDescription',
  },
  payment_gateway: {
    icon: productIcons.payment_gateway,
    title: 'products.pgTitle',
    description: 'products.pgDescription',
  },
  payment_pages: {
    icon: productIcons.payment_pages,
    title: 'products.ppTitle',
    description: 'products.ppDescription',
  },
  qr_code: {
    icon: productIcons.qr_code,
    title: 'products.qrCodeTitle',
    description: 'products.qrCodeDescription',
  },
  payment_button: {
    icon: productIcons.payment_button,
    title: 'products.paymentButtonTitle',
    description: 'products.paymentButtonDescription',
  },
  subscriptions: {
    icon: productIcons.subscriptions,
    title: 'products.subscriptionsTitle',
    description: 'products.subscriptionsDescription',
  },
};

/**
 * Nothing checks that `types` covers every entry: a new type compiles without being in a card. At
 * present each of the seven stands in exactly one.
 */
type ProductCard = { title: TextKey; picture: IllustrationName; types: EntryType[]; id: string };

/** The products by where the customer is. */
export const productCards: ProductCard[] = [
  {
    title: 'products.socialMediaCardTitle',
    picture: 'social',
    types: ['PAYMENT_HANDLE', 'payment_link', 'payment_pages'],
    id: 'social-media-product-card',
  },
  {
    title: 'products.offlineTransactionCardTitle',
    picture: 'inPerson',
    types: ['qr_code'],
    id: 'transacting-offline-product-card',
  },
  {
    title: 'products.appsAndWebsiteCardTitle',
    picture: 'website',
    types: ['payment_gateway', 'payment_button', 'subscriptions'],
    id: 'apps-and-website-product-card',
  },
];
