import type { Translate } from '#/i18n/i18n';
import { BellIcon } from '#/quarl/icons/Bell';
import { MailIcon } from '#/quarl/icons/Mail';
import { MessageIcon } from '#/quarl/icons/Message';

/** By what the customer can be reached. */
interface Contacts {
  phone: boolean;
  email: boolean;
}

/** What the button says that sends a link again to all contacts of its customer. */
export function getPrimaryButtonDetails({
  phone,
  email,
  translate,
}: Contacts & { translate: Translate }) {
  if (phone && email) {
    return { icon: BellIcon, text: translate('paymentLinkDetailsView.resendViaSmsAndMail') };
  }
  if (phone) return { icon: MessageIcon, text: translate('paymentLinkDetailsView.resendViaSms') };
  if (email) return { icon: MailIcon, text: translate('paymentLinkDetailsView.resendViaEmail') };
  return { icon: BellIcon, text: '' };
}
