import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';

/** The kinds of businesses that a merchant can choose from, in this order. */
export const BUSINESS_TYPES: readonly { value: MerchantBusinessTypeEnum; label: string }[] = [
  { value: 'PROPRIETORSHIP', label: 'Proprietorship' },
  { value: 'PARTNERSHIP', label: 'Partnership' },
  { value: 'PRIVATE', label: 'Private Limited' },
  { value: 'PUBLIC', label: 'Public Limited' },
  { value: 'LLP', label: 'LLP' },
  { value: 'NGO', label: 'NGO' },
  { value: 'TRUST', label: 'Trust' },
  { value: 'SOCIETY', label: 'Society' },
  { value: 'UNREGISTERED', label: 'Individual' },
  { value: 'HUF', label: 'HUF' },
];
