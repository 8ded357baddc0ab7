// @ts-check
import { hear, leave, tell } from './bridge.js';
import { ask, openPage } from './server.js';
import { showStep } from './step.js';

/** @param {string} number */
async function askForCode(number) {
  // One contact object serves both mutations, and the token of the first answer stays in this
  // closure until the code is typed in, so the code is checked against the number it was sent to.
  const contact = { number };
  const { token } = await ask(
    `mutation registerMerchant($contact: PhoneInput!) {
      registerMerchant(contact: $contact) {
        ... on RegisterMerchantResponseSuccess { success token }
        ... on RegisterMerchantResponseFailure { success message }
      }
    }`,
    { contact },
  );

  // Reached when the request succeeded: a refusal throws out of ask, and the number step stays on
  // screen with the complaint below it.
  showStep('Enter the code', {
    text: `It went to ${number}.`,
    goBack: askForNumber,
    fields: [
      { name: 'otp', label: 'Code' },
      { name: 'name', label: 'Your name' },
    ],
    buttons: {
      'Sign up': async ({ otp, name }) => {
        const { user } = await ask(
          `mutation registerMobileVerify($contact: PhoneInput!, $otp: String!, $token: String!) {
            registerMobileVerify(
              contact: $contact, otp: $otp, token: $token, captcha: "", signupCampaign: EASY_ONBOARDING
            ) {
              ... on RegisterMobileVerifyResponseSuccess { success user { id merchants { id } } }
              ... on RegisterMobileVerifyResponseFailure { success message }
            }
          }`,
          { contact, otp, token },
        );
        // Must follow the verification, whose answer may bring a new CSRF token; ask has stored it
        // by now and sends it along here.
        await ask(
          `mutation userContactDetailsUpdate($name: String!) {
            userContactDetailsUpdate(name: $name) { success message }
          }`,
          { name },
        );
        // The app hears of the sign-up after both mutations went through. The ids come from the
        // answer, the name from the form, and the merchant is the first in the user's list.
        tell('USER_AUTH', {
          phone: number,
          userId: user.id,
          merchantId: user.merchants[0].id,
          userRole: 'OWNER',
          name,
        });
        // Loading a page anew also fetches the visitor anew; the one held here dates from before
        // the sign-up.
        openPage('onboarding/welcome');
      },
    },
  });
}

export function askForNumber() {
  showStep('Sign up', {
    fields: [
      {
        name: 'number',
        label: 'Mobile number',
        onFocus: () => tell('MOBILE_INPUT_FOCUS'),
      },
    ],
    buttons: { 'Send a code': ({ number }) => askForCode(number ?? '') },
  });
}

// Registered once for the module, while showStep replaces the form at each step. The input is
// therefore looked up at each message, and a number that arrives when no such field is shown is
// dropped.
hear(({ eventType, data }) => {
  const field = /** @type {HTMLInputElement | null} */ (document.querySelector('[name=number]'));
  if (eventType === 'MOBILE_NUMBER_SELECTED' && data.phoneNumber && field) {
    field.value = data.phoneNumber;
  }
});

export function welcome() {
  showStep('Welcome', {
    text: 'Your account is ready. Tell us about your business to take payments.',
    buttons: {
      'Activate my account': () => openPage('onboarding'),
      Later: leave,
    },
  });
}

/** For those who can't sign up now. */
export function offerCall() {
  showStep('We call you', {
    text: 'Leave your number, and we tell you all about Kestrane.',
    fields: [{ name: 'number', label: 'Mobile number' }],
    buttons: {
      'Call me': ({ number }) =>
        showStep('Thank you', { text: `We call ${number} soon.`, buttons: {} }),
    },
  });
}
