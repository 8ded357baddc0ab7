import type { ApolloClient } from '@apollo/client';
import { NOTIFICATION_WHATSAPP_OPT_IN_MUTATION } from '#/features/signUp/documents';
import { sendRequest } from '#/shared/requests/sendRequest';

/** Lets the company write to a new merchant by WhatsApp. Nothing waits for that. */
export function allowWhatsApp(client: ApolloClient) {
  sendRequest(client, NOTIFICATION_WHATSAPP_OPT_IN_MUTATION, { source: 'pg.onboarding.presignup' });
}
