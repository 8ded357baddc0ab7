/*
 * Checks which error each pair of addresses gives, by running the rules through findErrors as a
 * form's values.
 */
import { expect, test } from 'vitest';
import type { Translate } from '#/i18n/i18n';
import { findErrors } from '#/shared/forms/findErrors';
import { createEmailRules } from './emailRules';

const rules = createEmailRules(((key: string) => key.replace('emailUpdate.', '')) as Translate);

// In the second row the blanks are trimmed to nothing, so the second typing matches no address.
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
