import type { DomainResolvers } from '../schema';
import type { SchemaType } from '../schemaTypes';
import { type MemberVisit, member, memberAs, refuse } from '../visit';
import { PAPERS_PATH } from '../web/papers';
import { applyForm, reachMilestone, submitAnswers } from '../world/activation';
import { checkRecord, countRefusals } from '../world/activationChecks';
import { dropFile, findFault, keepFile } from '../world/files';
import {
  bankBranches,
  businessTypes,
  categories,
  parentCategories,
  places,
} from '../world/lookups';
import { giveHandle } from '../world/paymentHandles';
import type { MerchantRecord } from '../world/records';
import { DETAILS_EDITORS, OFFER_READERS } from '../world/roles';
import { DONE } from './outcomes';

type ActivationForm = {
  contactPerson?: Record<string, unknown>;
  business?: Record<string, unknown>;
  bank?: Record<string, unknown>;
  stakeholder?: Record<string, unknown>;
  document?: Record<string, unknown>;
  activationDataSubmitted?: boolean;
  activationFormMilestone?: SchemaType<'MerchantActivationMilestoneEnum'>;
  consent?: { consent: boolean };
};

const FORM_PARTS = ['contactPerson', 'business', 'bank', 'stakeholder', 'document'] as const;

/** A form that was submitted can only be changed while a reviewer has questions about it. */
function requireOpenForm({ activation }: MerchantRecord) {
  if (activation.isFormLocked) refuse('These details can’t be changed any more.');
}

function saveForm({ merchant, world }: MemberVisit, form: ActivationForm) {
  requireOpenForm(merchant);
  const { activationFormMilestone: milestone, consent } = form;
  if (milestone === 'L2_COMPLETED' && !consent?.consent) return refuse('Accept the terms first.');
  if (form.activationDataSubmitted && merchant.activation.status !== 'NEEDS_CLARIFICATION') {
    return refuse('Nobody waits for an answer.');
  }
  for (const part of FORM_PARTS) applyForm(merchant[part], form[part] ?? {});
  checkRecord(merchant);
  countRefusals(merchant, form);
  // A merchant whose form failed a check has no status yet, so a corrected form is judged anew.
  const reached = milestone ?? (merchant.activation.status ? null : merchant.activation.milestone);
  if (reached) {
    reachMilestone(merchant, reached, world.now());
    giveHandle(world, merchant);
  }
  if (form.activationDataSubmitted) submitAnswers(merchant, world.now());
  return { ...DONE, merchant };
}

function isDocumentName(name: string, { document }: MerchantRecord): name is keyof typeof document {
  return Object.hasOwn(document, name);
}

export const activationResolvers: DomainResolvers = {
  Query: {
    merchantBusinessCategories: member(({ searchQuery = '' }: { searchQuery?: string }) => {
      const wanted = searchQuery.toLowerCase();
      return categories.filter(({ categoryName, subCategories }) =>
        [categoryName, ...subCategories.map(({ name }) => name)].some((name) =>
          name.toLowerCase().includes(wanted),
        ),
      );
    }),
    merchantBusinessParentCategories: member(() => parentCategories),
    merchantBusinessTypes: member(() => businessTypes),
    bankDetails: member(
      ({ ifsc }: { ifsc: string }) => bankBranches.get(ifsc.toUpperCase()) ?? refuse('Not Found'),
    ),
    addressByPincode: member(({ pincode }: { pincode: string }) => {
      const place = places.get(pincode) ?? refuse('No db records found.');
      return { __typename: 'AddressByPincodeSuccessResponse', ...DONE, ...place };
    }),
    merchantGstins: member((_args, { merchant }) => merchant.gstins),
    merchantConfig: member(({ namespace }: { namespace: string }, { merchant }) =>
      namespace === 'onboarding'
        ? {
            __typename: 'MerchantOnboardingConfig',
            success: true,
            configType: namespace,
            configData: merchant.onboarding,
          }
        : { __typename: 'MerchantConfigFailure', success: false },
    ),
  },

  Mutation: {
    merchantActivationDetailsUpdate: memberAs(DETAILS_EDITORS, (form: ActivationForm, visit) =>
      saveForm(visit, form),
    ),
    merchantActivationDocumentUpload: memberAs(
      DETAILS_EDITORS,
      ({ name, file }: { name: string; file: File }, { merchant, world }) => {
        requireOpenForm(merchant);
        if (!isDocumentName(name, merchant)) return refuse('There is no such document.');
        const fault = findFault(file);
        if (fault) return refuse(fault);
        const id = keepFile(world, merchant, file);
        merchant.document[name].values.push({ id, url: `${PAPERS_PATH}${id}` });
        return { ...DONE, merchant };
      },
    ),
    merchantActivationDocumentDelete: memberAs(
      DETAILS_EDITORS,
      ({ documentId }: { documentId: string }, { world, merchant }) => {
        requireOpenForm(merchant);
        dropFile(world, merchant, documentId);
        for (const kind of Object.values(merchant.document)) {
          kind.values = kind.values.filter(({ id }) => id !== documentId);
        }
        return { ...DONE, merchant };
      },
    ),
    merchantConfigurationUpdate: memberAs(
      OFFER_READERS,
      (
        { onboardingConfiguration }: { onboardingConfiguration?: Record<string, unknown> },
        { merchant },
      ) => {
        const { namespace: _, ...changes } = onboardingConfiguration ?? {};
        Object.assign(merchant.onboarding, changes);
        return DONE;
      },
    ),
  },
};
