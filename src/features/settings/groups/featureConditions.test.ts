import { expect, test } from 'vitest';
import { isFeatureAllowed } from '#/core/gates/isFeatureAllowed';
import type { MerchantActivationStatusEnum, UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { featureConditions, filterAllowedSettings } from './featureConditions';

type Visitor = {
  role?: UserRolePaymentsEnum;
  status?: MerchantActivationStatusEnum | null;
  country?: string;
};

const all = Object.keys(featureConditions);

function listAllowed({ role = 'OWNER', status = 'ACTIVATED', country = 'IN' }: Visitor) {
  return filterAllowedSettings({
    isFeatureAllowed: (feature) => isFeatureAllowed(feature, role, status, country),
    isSwitchedOn: () => true,
  });
}

test.each<[string, Visitor, string[]]>([
  ['an owner in India', {}, []],
  ['an owner in Malaysia', { country: 'MY' }, ['gst', 'credits']],
  [
    'the owner of a shop that is still looked into',
    { status: 'ACTIVATED_MCC_PENDING' },
    ['bankAccount', 'feeBearer', 'accountDetails', 'whatsApp'],
  ],
  [
    'the owner of a new shop',
    { status: null },
    ['bankAccount', 'feeBearer', 'accountDetails', 'whatsApp', 'credits'],
  ],
  [
    'an operator',
    { role: 'OPERATIONS' },
    [
      'bankAccount',
      'websiteAndAppDetails',
      'paymentGateway',
      'webhooks',
      'feeBearer',
      'manageTeam',
      'businessDetails',
      'whatsApp',
      'email',
      'flashCheckout',
    ],
  ],
])('%s sees all but what isn’t theirs', (_who, visitor, missing) => {
  expect(listAllowed(visitor).toSorted()).toEqual(
    all.filter((name) => !missing.includes(name)).toSorted(),
  );
});

test('who answers customers sees how payments go, and little else', () => {
  expect(listAllowed({ role: 'SUPPORT' })).toEqual([
    'transactionLimits',
    'plReminders',
    'captureAndRefund',
    'failedPaymentRecovery',
    'customerSupport',
    'accountDetails',
    'phone',
  ]);
});

test('what the company has switched off is offered to nobody', () => {
  const isSwitchedOn = ({ key }: { key: string }) => key === 'feature_enable_notification_settings';
  expect(filterAllowedSettings({ isFeatureAllowed: () => true, isSwitchedOn })).toEqual([
    'whatsApp',
    'email',
    'phone',
  ]);
});
