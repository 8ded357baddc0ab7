// @ts-check
import { leave, tell } from './bridge.js';
import { ask, openPage, visitor } from './server.js';
import { showStep } from './step.js';

/**
 * Shared by the saving mutation and the query in continueActivation. Finish and continueActivation
 * read these fields from the answers, so one that is dropped here goes missing there.
 */
const RECORD = `
  activation { status milestone }
  business { type { value } category { value } subCategory { value } }`;

const UPDATE = `
  mutation merchantActivationDetailsUpdate(
    $business: MerchantBusinessInput
    $stakeholder: MerchantStakeholderInput
    $activationFormMilestone: MerchantActivationMilestoneEnum
    $activationDataSubmitted: Boolean
    $consent: MerchantConsentInput
  ) {
    merchantActivationDetailsUpdate(
      business: $business
      stakeholder: $stakeholder
      activationFormMilestone: $activationFormMilestone
      activationDataSubmitted: $activationDataSubmitted
      consent: $consent
    ) { success message merchant { ${RECORD} } }
  }`;

/**
 * Saves a form, and tells the app how far the merchant is.
 * @param {'L1_COMPLETED' | 'L2_COMPLETED'} milestone
 * @param {object} form
 */
async function finish(milestone, form) {
  // The values for the app come from the merchant in the answer, not from the form. So the
  // category is known although the form sends only a sub-category, and nothing is told if the save
  // throws.
  const { merchant } = await ask(UPDATE, { ...form, activationFormMilestone: milestone });
  const { activation, business } = merchant;
  tell('ANALYTICS', {
    milestone,
    properties: {
      businessType: business.type.value,
      userBusinessCategory: business.category.value,
      userBusinessSubCategory: business.subCategory.value,
      activationStatus: activation.status,
    },
  });
}

async function readHandle() {
  const answer = await ask(`query merchantPaymentHandle {
    merchantPaymentHandle {
      ... on MerchantPaymentHandleSuccessResponse { paymentHandle { paymentHandleSlug } }
    }
  }`);
  // The query asks for fields of the success answer only. Any other kind has no paymentHandle, so
  // this gives undefined, which JSON then leaves out of the message to the app.
  return answer.paymentHandle?.paymentHandleSlug;
}

async function askAboutBusiness() {
  const types = await ask(`query merchantBusinessTypes {
    merchantBusinessTypes { registered { label value } unregistered { label value } }
  }`);
  const categories = await ask(`query merchantBusinessCategories {
    merchantBusinessCategories { subCategories { name value } }
  }`);
  /** @param {{ value: string, label?: string, name?: string }[]} options */
  const list = (options) =>
    Object.fromEntries(options.map(({ value, label, name }) => [value, label ?? name ?? value]));

  // The choices map each value to its label. Sub-categories of all categories are put into one
  // list, so the merchant picks the line of business in a single step.
  showStep('Your business', {
    fields: [
      { name: 'name', label: 'Name on your customers’ bills' },
      { name: 'type', label: 'Type', options: list([...types.unregistered, ...types.registered]) },
      {
        name: 'subCategory',
        label: 'Line of business',
        options: list(categories.flatMap((/** @type {any} */ { subCategories }) => subCategories)),
      },
      { name: 'pan', label: 'Your PAN' },
    ],
    buttons: {
      'Get payments': async ({ name, type, subCategory, pan }) => {
        await finish('L1_COMPLETED', {
          business: {
            type: { value: type },
            subCategory: { value: subCategory },
            billingLabel: { value: name },
          },
          stakeholder: { pan: { value: pan } },
        });
        // Told only after the save has succeeded, and before the next step is drawn, so the app
        // knows of this milestone even if the merchant then chooses "Later".
        tell('L1_COMPLETED');
        askForPapers();
      },
    },
  });
}

/**
 * Reached straight from the first form, or on a later visit while the milestone is still
 * L1_COMPLETED. Choosing "Later" saves nothing, so the same step comes again.
 */
function askForPapers() {
  showStep('Your papers', {
    text: 'By sending them you accept our terms.',
    buttons: {
      'Send my papers': async () => {
        const consentData = [{ type: 'Terms and Conditions', url: '/website/terms' }];
        await finish('L2_COMPLETED', { consent: { consent: true, consentData } });
        // The handle is fetched after the papers are saved and before the app hears of it, because
        // the message carries it. If fetching throws, the papers are saved but neither this
        // message nor the next page follows.
        tell('KYC_SUBMIT_END', { paymentHandleSlug: await readHandle() });
        openPage('onboarding/l2/form-submit');
      },
      Later: leave,
    },
  });
}

function answerQuestions() {
  showStep('We have a question', {
    text: 'Who makes what you sell?',
    fields: [{ name: 'answer', label: 'Your answer' }],
    buttons: {
      Send: async ({ answer }) => {
        // The merchant's own words travel as the reason code, marked as custom.
        const comment = { reasonType: 'CUSTOM', reasonCode: answer };
        // Uses the same mutation without going through finish: an answer reaches no new milestone,
        // so none is sent and no analytics are told.
        await ask(UPDATE, {
          business: { model: { clarificationReasons: [comment] } },
          activationDataSubmitted: true,
        });
        tell('NC_SUBMIT_END');
        showReview();
      },
    },
  });
}

/**
 * An end point for two ways: right after an answer was sent, and on a visit when the papers are
 * already in.
 */
export function showReview() {
  showStep('We read your papers', {
    text: 'That takes three days.',
    buttons: { 'Back to the app': leave },
  });
}

/** Goes on where the merchant has stopped. */
export async function continueActivation() {
  const { activation } = await ask(
    `query merchantById($id: ID!) { merchantById(id: $id) { ${RECORD} } }`,
    { id: visitor.merchantId },
  );
  // The status goes before the milestone. A merchant who is asked something may have completed L2
  // already, and would otherwise see only the waiting step and never the question.
  if (activation.status === 'NEEDS_CLARIFICATION') return answerQuestions();
  if (activation.milestone === 'L2_COMPLETED') return showReview();
  // Any milestone other than the two known ones, or none at all, starts with the first form.
  return activation.milestone === 'L1_COMPLETED' ? askForPapers() : askAboutBusiness();
}
