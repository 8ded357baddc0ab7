/*
 * Shows signed-in users their own account, lets them change their name and number, and keeps the
 * push tokens of devices. The User and UserRole fields are joined on demand: memberships are found
 * by user id, and merchants by the id in each membership.
 */
import type { DomainResolvers } from '../schema';
import { protectProofs, refuse, signedIn, signingIn, type Visit } from '../visit';
import { isAccountVerified, isMobileNumber } from '../world/accounts';
import type { Membership, UserRecord } from '../world/records';
import { DONE } from './outcomes';

export const userResolvers: DomainResolvers = {
  Query: {
    userById: signedIn(({ id }: { id: string }, { user }) =>
      id === user.id ? user : refuse('You can only see your own account.'),
    ),
  },
  Mutation: {
    userDeviceAnalyticsUpdate: signingIn(() => DONE),
    userContactDetailsUpdate: signedIn(
      ({ name, contact }: { name: string; contact?: { number: string } }, visit) => {
        const { user } = visit;
        // Leaving the contact out or repeating the present number touches neither the number nor
        // its verified mark.
        if (contact && contact.number !== user.phone) {
          // Relies on refuse throwing, since nothing returns here. The name is written last, so a
          // refused number leaves it unchanged too.
          if (!isMobileNumber(contact.number)) refuse('The mobile number is not valid.');
          protectProofs(visit);
          // The mark belonged to the old number; the new one has to be proved again.
          Object.assign(user, { phone: contact.number, isContactNumberVerified: false });
        }
        user.name = name;
        return DONE;
      },
    ),
    registerFCMToken: signedIn(
      (args: { tokenIdentifier: string; fcmToken: string; platform: string }, { world, user }) => {
        // Dropping the old entry first keeps one token for each device. When another user
        // registers the same device, the entry passes to them.
        world.pushTokens = world.pushTokens.filter(
          ({ deviceId }) => deviceId !== args.tokenIdentifier,
        );
        world.pushTokens.push({
          deviceId: args.tokenIdentifier,
          userId: user.id,
          token: args.fcmToken,
          platform: args.platform,
        });
        return DONE;
      },
    ),
    deregisterFCMToken: signedIn(({ tokenIdentifier }: { tokenIdentifier: string }, { world }) => {
      // An unknown device changes nothing and is answered the same way.
      world.pushTokens = world.pushTokens.filter(({ deviceId }) => deviceId !== tokenIdentifier);
      return DONE;
    }),
  },
  types: {
    User: {
      // A user without a number gets the empty value itself, not an object around it.
      phone: ({ phone }: UserRecord) => phone && { number: phone, countryCode: '+91' },
      isAccountVerified,
      // Without a merchantId the user's roles in every merchant are listed.
      roles: ({ id }: UserRecord, { merchantId }: { merchantId?: string }, { world }: Visit) =>
        world.memberships.filter(
          (membership) =>
            membership.userId === id && (!merchantId || membership.merchantId === merchantId),
        ),
      merchants: ({ id }: UserRecord, _args: unknown, { world }: Visit) =>
        world.memberships
          .filter(({ userId }) => userId === id)
          .map(({ merchantId }) => world.merchants.find((merchant) => merchant.id === merchantId)),
    },
    UserRole: {
      payments: ({ role }: Membership) => role,
      merchant: ({ merchantId }: Membership, _args: unknown, { world }: Visit) =>
        world.merchants.find(({ id }) => id === merchantId),
    },
  },
};
