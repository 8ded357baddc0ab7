import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import { isL1Submitted } from './activationRecord';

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

/**
 * Once the first half of the form is submitted, a business can't change between registered and
 * individual.
 */
export function getOfferedBusinessTypes(record: ActivationData | undefined) {
  if (!isL1Submitted(record)) return BUSINESS_TYPES;
  const isIndividual = record?.business?.type?.value === 'UNREGISTERED';
  return BUSINESS_TYPES.filter(({ value }) => (value === 'UNREGISTERED') === isIndividual);
}
