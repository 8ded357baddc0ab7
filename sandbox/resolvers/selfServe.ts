import type { DomainResolvers } from '../schema';
import { memberAfterStepUp, memberAs, refuse } from '../visit';
import { findRefusal } from '../world/bankAccounts';
import { findFault, keepFile, LARGEST_FILE } from '../world/files';
import { createId } from '../world/ids';
import { bankBranches } from '../world/lookups';
import type { MerchantRecord, Role } from '../world/records';
import { createWorkflow, isOpen, type WorkflowKind } from '../world/selfServe';

const MANAGERS: Role[] = ['OWNER', 'ADMIN'];
const DONE = { code: '200', success: true };

function turnDown(__typename: string, message: string) {
  return { __typename, code: '400', success: false, message };
}

type BankAccountChange = {
  ifscCode: string;
  accountNumber: string;
  beneficiaryName: string;
  addressProofDocument?: File | null;
  isSyncOnly?: boolean | null;
};

function takeBankAccount(merchant: MerchantRecord, change: BankAccountChange, now: Date) {
  const { accountName, accountNumber, ifsc } = merchant.bank;
  Object.assign(accountName ?? {}, { value: change.beneficiaryName });
  Object.assign(accountNumber ?? {}, { value: change.accountNumber });
  Object.assign(ifsc ?? {}, { value: change.ifscCode });
  merchant.bankAccountId = createId('ba_');
  merchant.bankAccountUpdatedAt = now;
}

export const selfServeResolvers: DomainResolvers = {
  Query: {
    merchantSelfServeWorkflowStatus: memberAs(
      MANAGERS,
      ({ workflow }: { workflow: WorkflowKind }, { merchant }) => ({
        __typename: 'MerchantSelfServeWorkflowStatusSuccessResponse',
        ...DONE,
        selfServeWorkflow: merchant.workflows[workflow] ?? { isWorkflowExits: false },
      }),
    ),
  },

  Mutation: {
    merchantDocumentUpload: memberAs(
      MANAGERS,
      ({ document }: { document: File }, { world, merchant }) => {
        const fault = findFault(document);
        if (fault) return turnDown('MerchantDocumentUploadFailureResponse', fault);
        return {
          __typename: 'MerchantDocumentUploadSuccessResponse',
          ...DONE,
          documentUpload: { id: keepFile(world, merchant, document) },
        };
      },
    ),

    merchantWorkflowClarificationSubmit: memberAs(
      MANAGERS,
      (
        { workflow: kind, documentIds }: { workflow: WorkflowKind; documentIds: (string | null)[] },
        { world, merchant },
      ) => {
        const fail = (message: string) =>
          turnDown('MerchantWorkflowClarificationSubmitFailureResponse', message);
        const workflow = merchant.workflows[kind];
        if (!workflow?.customerActions?.includes('AWAITING_CUSTOMER_RESPONSE')) {
          return fail('Nobody waits for an answer.');
        }
        if (documentIds.some((id) => id && world.files.get(id)?.merchantId !== merchant.id)) {
          return fail('There is no such document.');
        }
        workflow.customerActions = ['CUSTOMER_RESPONDED'];
        return { __typename: 'MerchantWorkflowClarificationSubmitSuccessResponse', ...DONE };
      },
    ),

    merchantGstinUpdate: memberAfterStepUp(
      MANAGERS,
      (
        { gstin: typed, gstinCertificate }: { gstin: string; gstinCertificate: File },
        { world, merchant },
      ) => {
        const gstin = typed.trim();
        const fault =
          findFault(gstinCertificate) ??
          (gstin.length === 15 ? undefined : 'GSTIN must be 15 characters');
        if (fault) return turnDown('MerchantGstinUpdateFailureResponse', fault);
        if (isOpen(merchant.workflows.MERCHANT_UPDATE_GSTIN)) {
          return turnDown(
            'MerchantGstinUpdateFailureResponse',
            'A change is under review already.',
          );
        }
        // Numbers that the tax office has told of need no review.
        const isKnown = merchant.gstins.includes(gstin);
        if (isKnown) Object.assign(merchant.business.gstin ?? {}, { value: gstin });
        else merchant.workflows.MERCHANT_UPDATE_GSTIN = createWorkflow(world.now());
        return {
          __typename: isKnown
            ? 'MerchantGstinUpdateInSyncFlowResponse'
            : 'MerchantGstinUpdateAsyncFlowSuccessResponse',
          ...DONE,
          gstinUpdate: { gstin, isSyncFlow: isKnown, isWorkFlowCreated: !isKnown },
        };
      },
    ),

    /** Passes for an account in the name of the old one. */
    merchantBankAccountUpdate: memberAfterStepUp(
      MANAGERS,
      (change: BankAccountChange, { world, merchant }) => {
        const refusal = findRefusal(change.accountNumber);
        if (refusal) return refuse(refusal.message);
        if (!bankBranches.has(change.ifscCode.toUpperCase())) {
          return turnDown('MerchantBankAccountUpdateFailureResponse', 'There is no such branch.');
        }
        const isVerified = change.beneficiaryName === merchant.bank.accountName?.value;
        if (isVerified) takeBankAccount(merchant, change, world.now());
        const isReviewed = !isVerified && !change.isSyncOnly;
        if (isReviewed) {
          merchant.workflows.MERCHANT_BANK_DETAILS_UPDATE = createWorkflow(world.now());
        }
        return {
          __typename: 'MerchantBankAccountUpdateSuccessResponse',
          ...DONE,
          isSyncFlow: isVerified,
          isWorkFlowCreated: isReviewed,
          bankAccountDetails: isVerified ? change : null,
        };
      },
    ),

    merchantBankAccountDocumentUpload: memberAs(
      MANAGERS,
      ({ document }: { document: File }, { world, merchant }) => {
        if (document.size > LARGEST_FILE) {
          return turnDown(
            'MerchantBankAccountDocumentUploadFailureResponse',
            'The file is too large.',
          );
        }
        keepFile(world, merchant, document);
        merchant.workflows.MERCHANT_BANK_DETAILS_UPDATE = createWorkflow(world.now());
        return { __typename: 'MerchantBankAccountDocumentUploadSuccessResponse', ...DONE };
      },
    ),
  },
};
