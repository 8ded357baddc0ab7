/*
 * Keeps one fixed catalogue of products and picks from it by the viewer's role and the merchant's
 * activation and country. The merchant's sets of known and new products only mark the chosen rows;
 * they hide none.
 */
import type { MerchantRecord, Role } from './records';
import { SELLERS } from './roles';

/**
 * `type` is the key that FIRST_PRODUCTS and the merchant's two sets are matched against, so a
 * changed one has to change there too.
 */
type Product = { type: string; title: string; description: string; roles: Role[] };

/** In the order in which merchants see them. */
const PRODUCTS: Product[] = [
  {
    type: 'payment_link',
    title: 'Payment Link',
    description: 'Create a link and send it to your customers to accept payments',
    roles: [...SELLERS, 'SELLER_APP'],
  },
  {
    type: 'qr_code',
    title: 'QR Code',
    description: 'Generate QR codes on the go',
    roles: SELLERS,
  },
  {
    type: 'payment_gateway',
    title: 'Payment Gateway',
    description: 'Integrate a Gateway to your website through seamless API integration',
    roles: ['OWNER', 'ADMIN'],
  },
  {
    type: 'payment_pages',
    title: 'Payment Pages',
    description: 'Create your custom branded page',
    roles: SELLERS,
  },
  {
    type: 'payment_button',
    title: 'Payment Button',
    description: 'Create Payment Buttons and integrate them easily.',
    roles: SELLERS,
  },
  {
    type: 'subscriptions',
    title: 'Subscriptions',
    description: 'Create custom subscription plans to collect recurring payments',
    roles: SELLERS,
  },
];

const FIRST_PRODUCTS = ['payment_link', 'payment_gateway'];

/** A merchant who takes no payments yet is shown the two simplest ways. QR codes are an Indian one. */
export function listProducts(merchant: MerchantRecord, role: Role) {
  const { activation, country, knownProducts, newProducts } = merchant;
  // All three conditions must hold, and the catalogue's order is kept. Before activation an ADMIN
  // gets payment_link and payment_gateway, but a MANAGER only payment_link, because the gateway's
  // roles leave managers out.
  return PRODUCTS.filter(
    ({ type, roles }) =>
      roles.includes(role) &&
      (activation.isActivated || FIRST_PRODUCTS.includes(type)) &&
      (country === 'IN' || type !== 'qr_code'),
  ).map(({ type, title, description }) => ({
    type,
    title,
    description,
    isFtuxComplete: knownProducts.has(type),
    isNewLaunch: newProducts.has(type),
  }));
}

/**
 * Checks the whole catalogue, so it is also true for products that `listProducts` would keep from
 * this role or country.
 */
export function isProduct(type: string) {
  return PRODUCTS.some((product) => product.type === type);
}
