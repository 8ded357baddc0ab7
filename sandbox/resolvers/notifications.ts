/*
 * Reads and switches the SMS, WhatsApp and report email settings of a merchant. All of them live
 * on the merchant record, so a change holds for the whole team. The WhatsApp status and its toggle
 * also demand a fully activated account, while the opt-in during the sign-up works without a
 * chosen merchant.
 */
import type { DomainResolvers } from '../schema';
import { getRole, memberAs, refuse, signedIn } from '../visit';
import type { MerchantRecord, Role } from '../world/records';
import { DONE } from './outcomes';

const SMS_READERS: Role[] = ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE', 'SUPPORT'];
const WHATSAPP_READERS: Role[] = ['OWNER', 'ADMIN'];

type Toggle = { toggleValue: boolean };

function requireFullAccount({ activation }: MerchantRecord) {
  // This looks at the status, not at the `isActivated` flag that other resolvers go by.
  if (activation.status !== 'ACTIVATED') refuse('Your account is not fully active yet.');
}

export const notificationResolvers: DomainResolvers = {
  Query: {
    smsNotificationStatus: memberAs(SMS_READERS, (_args, { merchant }) => ({
      ...DONE,
      isEnabled: merchant.notifications.sms,
    })),
    whatsappNotificationStatus: memberAs(WHATSAPP_READERS, (_args, { merchant }) => {
      requireFullAccount(merchant);
      return { ...DONE, isEnabled: merchant.notifications.whatsApp };
    }),
  },
  Mutation: {
    notificationEmailUpdate: memberAs(
      ['OWNER'],
      ({ transactionReportEmail }: { transactionReportEmail: string[] }, { merchant }) => {
        // The new list replaces the old one, so addresses missing from it are dropped.
        merchant.transactionReportEmail = transactionReportEmail;
        return {
          __typename: 'NotificationEmailUpdateSuccessResponse',
          ...DONE,
          transactionReportEmail,
        };
      },
    ),
    smsNotificationToggle: memberAs(SMS_READERS, ({ toggleValue }: Toggle, { merchant }) => {
      merchant.notifications.sms = toggleValue;
      return DONE;
    }),
    whatsappNotificationToggle: memberAs(
      WHATSAPP_READERS,
      ({ toggleValue }: Toggle, { merchant }) => {
        // This must precede the change, or a refused request would still switch the setting.
        requireFullAccount(merchant);
        merchant.notifications.whatsApp = toggleValue;
        return DONE;
      },
    ),
    // New merchants agree to WhatsApp messages during the sign-up, when requests don't name a
    // merchant yet.
    notificationWhatsAppOptIn: signedIn((_args, { world, user }) => {
      // Every business that the user owns is switched on at once. A user who owns none still gets
      // `DONE`.
      const owned = world.merchants.filter(({ id }) => getRole(world, user.id, id) === 'OWNER');
      for (const { notifications } of owned) notifications.whatsApp = true;
      return DONE;
    }),
  },
};
