/*
 * Stores the business website of a merchant and hands out API keys. The merchant record links the
 * two mutations: a key is made only if `hasKeyAccess` accepts the merchant, and the refusal sends
 * the user to the website step first. Both report refusals as declined answers, before anything is
 * changed.
 */
import type { DomainResolvers } from '../schema';
import { memberAs } from '../visit';
import { hasKeyAccess } from '../world/apiKeys';
import { createId, createSecret } from '../world/ids';
import { DONE, decline } from './outcomes';

/** Only a public address, as a customer would type it. */
function isWebsite(address: string) {
  // The scheme is required and the host needs a dot, so a bare `localhost` fails; port, path and
  // query are optional.
  return /^https?:\/\/[\w-]+(\.[\w-]+)+(:\d+)?([/?#]\S*)?$/i.test(address);
}

type WebsiteArguments = { businessWebsite: { businessWebsiteMainPage: string } };

export const apiKeyResolvers: DomainResolvers = {
  Mutation: {
    merchantBusinessWebsiteDetailsUpdate: memberAs(
      ['OWNER', 'ADMIN', 'MANAGER'],
      ({ businessWebsite }: WebsiteArguments, { merchant }) => {
        const address = businessWebsite.businessWebsiteMainPage.trim();
        if (!merchant.activation.isActivated) {
          return decline('Your business cannot take payments yet.');
        }
        if (!isWebsite(address)) return decline('This is no address of a website.');
        const website = { value: address, suggestedValue: null, clarificationReasons: null };
        // Only the first website is replaced and later ones stay. An empty list simply gets its
        // first entry.
        merchant.business.websites = [website, ...merchant.business.websites.slice(1)];
        return DONE;
      },
    ),
    merchantApiKeysCreate: memberAs(['OWNER', 'ADMIN'], (_args, { merchant, world }) => {
      if (!hasKeyAccess(merchant)) {
        return decline(
          'Tell us the website first on which you take payments.',
          'MerchantApiKeysCreateFailure',
        );
      }
      // The stored key and the answer share these values, but the secret is never part of this
      // object.
      const key = { id: createId('kst_live_'), createdAt: world.now(), expiredAt: null };
      merchant.apiKeys.push(key);
      // Only this answer has the secret: it is kept nowhere.
      return {
        __typename: 'MerchantApiKeysCreateSuccess',
        ...DONE,
        ...key,
        updatedAt: key.createdAt,
        secret: createSecret(),
      };
    }),
  },
};
