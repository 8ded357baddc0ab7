import type { TFunction } from 'i18next';
import { expect, test } from 'vitest';
import { findErrors } from '#/shared/forms/findErrors';
import { createEmailRules } from './emailRules';

const rules = createEmailRules(((key: string) => key.replace('emailUpdate.', '')) as TFunction);

test.each([
  ['', '', { email: 'emailRequiredText', confirmEmail: 'confirmEmailRequiredText' }],
  ['  ', 'a@b.in', { email: 'emailRequiredText', confirmEmail: 'confirmEmailInvalidText' }],
  ['a@b', 'a@b', { email: 'emailInvalidText' }],
  ['a@b.in', '', { confirmEmail: 'confirmEmailRequiredText' }],
  [' a@b.in ', 'a@b.in', {}],
  ['a@b.in', 'a@b.in ', { confirmEmail: 'confirmEmailInvalidText' }],
  ['a@b.in', 'A@b.in', { confirmEmail: 'confirmEmailInvalidText' }],
])('%j, typed again as %j', (email, confirmEmail, errors) => {
  expect(findErrors(rules, { email, confirmEmail })).toEqual(errors);
});
