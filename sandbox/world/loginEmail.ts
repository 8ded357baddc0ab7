import { findUserByEmail } from './accounts';
import { createSecret } from './ids';
import type { UserRecord } from './records';
import type { World } from './world';

/** Where the link in the message leads, before its token. */
export const EMAIL_LINKS_PATH = '/website/verify-email/';

type Change = { address: string; merchantId: string | null };

/** Writes to the new address. Until its link is opened, the user signs in with the old one. */
export function askForNewEmail(
  { world, user }: { world: World; user: UserRecord },
  change: Change,
) {
  const token = createSecret();
  user.newEmail = { ...change, token };
  world.messages.push({
    to: change.address,
    text: 'Follow the link to sign in with this address from now on.',
    code: null,
    link: `${EMAIL_LINKS_PATH}${token}`,
    sentAt: world.now(),
  });
}

/** Says which address the user signs in with now, if the link was good. */
export function takeNewEmail(world: World, token: string) {
  const user = world.users.find(({ newEmail }) => newEmail?.token === token);
  if (!user?.newEmail) return undefined;
  const { address, merchantId } = user.newEmail;
  if (findUserByEmail({ world, organisationId: user.organisationId }, address)) return undefined;
  Object.assign(user, { email: address, isEmailVerified: true, newEmail: null });
  const merchant = world.merchants.find(({ id }) => id === merchantId);
  if (merchant) merchant.contactPerson.email.value = address;
  return address;
}
