import { isValidEmail } from '#/core/formats/text';

/** Reads a list of addresses as people write it, each set apart by a comma, or says what is wrong with it. */
export function readRecipients(text: string) {
  if (!text.trim()) return { error: 'notificationSettings.emailRequiredText' } as const;
  const recipients = text.split(',').map((recipient) => recipient.trim());
  return recipients.every(isValidEmail)
    ? { recipients }
    : ({ error: 'notificationSettings.emailInvalidErrorText' } as const);
}
