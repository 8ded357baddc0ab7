import AuthStorage from '#/core/store/AuthStorage';
import type { SignedInUser } from './authAnswer';

/** Keeps who is signed in where every request and event reads it. */
export async function storeIdentity(
  user: Pick<SignedInUser, 'id' | 'name' | 'roles'>,
  merchantId: string,
) {
  const role = user.roles.find(({ merchant }) => merchant.id === merchantId)?.payments;
  await Promise.all([
    AuthStorage.setItem('USER_NAME', user.name || '-'),
    AuthStorage.setItem('USER_ID', user.id),
    AuthStorage.setItem('MERCHANT_ID', merchantId),
    AuthStorage.setItem('USER_ROLE', role ?? ''),
  ]);
}
