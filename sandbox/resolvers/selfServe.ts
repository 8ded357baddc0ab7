/*
 * Lets a merchant's managers change its GSTIN, bank account and login email, the last for owners
 * only, and hand in documents. A change validates its input before it writes anything, and it
 * spends the step-up pass only on success, so a failed attempt can be repeated with the same pass.
 * GSTIN and bank changes are noted in `merchant.wanted`, then either take effect at once or wait
 * in `merchant.workflows`. That record, keyed by kind, also feeds the status query and the
 * clarification, and an open entry blocks a second change of its kind.
 */
import type { DomainResolvers } from '../schema';
import { memberAfterStepUp, memberAs, refuse, spendStepUpPass } from '../visit';
import { findUserByEmail } from '../world/accounts';
import { askBank, findRefusal } from '../world/bankAccounts';
import { ACCOUNT_PROOF, findFault, keepFile } from '../world/files';
import { askForNewEmail } from '../world/loginEmail';
import { bankBranches } from '../world/lookups';
import type { Role } from '../world/records';
import {
  createWorkflow,
  isOpen,
  takeBankAccount,
  takeGstin,
  type WorkflowKind,
} from '../world/selfServe';
import { DONE, decline } from './outcomes';

const MANAGERS: Role[] = ['OWNER', 'ADMIN'];

const UNDER_REVIEW = 'A change is under review already.';

type LoginEmailChange = { updatedEmail: string; shouldUpdateContactEmail: boolean };

type BankAccountChange = {
  ifscCode: string;
  accountNumber: string;
  beneficiaryName: string;
  addressProofDocument?: File | null;
  isSyncOnly?: boolean | null;
};

/**
 * Two digits, five letters, four digits, a letter, a letter or digit, a Z and a last letter or
 * digit make 15 characters, as in 22AAAAA0000A1Z5. Only capitals match, so the input must be
 * upper-cased first.
 */
const GSTIN = /^\d{2}[A-Z]{5}\d{4}[A-Z][A-Z\d]Z[A-Z\d]$/;
/** A GSTIN that ends in F is refused, and one that ends in R goes to a reviewer. */
const REFUSED_GSTIN = /F$/;
const DOUBTFUL_GSTIN = /R$/;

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
        if (fault) return decline(fault, 'MerchantDocumentUploadFailureResponse');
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
          decline(message, 'MerchantWorkflowClarificationSubmitFailureResponse');
        const workflow = merchant.workflows[kind];
        // An answer is accepted only while the workflow exists, is open and has asked for one.
        if (
          !workflow ||
          !isOpen(workflow) ||
          !workflow.customerActions?.includes('AWAITING_CUSTOMER_RESPONSE')
        ) {
          return fail('Nobody waits for an answer.');
        }
        // Null entries are skipped. An unknown id finds no file, so its merchant is undefined and
        // the check fails just as it does for another merchant's file.
        if (documentIds.some((id) => id && world.files.get(id)?.merchantId !== merchant.id)) {
          return fail('There is no such document.');
        }
        // Replacing the whole list removes 'AWAITING_CUSTOMER_RESPONSE', so a second submission
        // fails until an answer is asked for again.
        workflow.customerActions = ['CUSTOMER_RESPONDED'];
        return { __typename: 'MerchantWorkflowClarificationSubmitSuccessResponse', ...DONE };
      },
    ),

    merchantGstinUpdate: memberAfterStepUp(
      MANAGERS,
      ({ gstin: typed, gstinCertificate }: { gstin: string; gstinCertificate: File }, visit) => {
        const { world, merchant } = visit;
        // From here on the trimmed, upper-case form is tested, stored and returned, so "
        // 22aaaaa0000a1z5 " is accepted.
        const gstin = typed.trim().toUpperCase();
        const fail = (message: string) => decline(message, 'MerchantGstinUpdateFailureResponse');
        const fault = findFault(gstinCertificate);
        if (fault) return fail(fault);
        // The pattern would reject a wrong length as well; testing it first gives the user a more
        // exact message.
        if (gstin.length !== 15) return fail('GSTIN must be 15 characters');
        if (!GSTIN.test(gstin) || REFUSED_GSTIN.test(gstin)) {
          return fail('The tax office doesn’t know this GSTIN.');
        }
        if (isOpen(merchant.workflows.MERCHANT_UPDATE_GSTIN)) return fail(UNDER_REVIEW);

        // `takeGstin` receives nothing but the merchant, so the wanted number has to be on it
        // before that call.
        merchant.wanted.gstin = gstin;
        // 22AAAAA0000A1Z5 takes effect at once, while 22AAAAA0000A1ZR only leaves a workflow
        // behind.
        const isSyncFlow = !DOUBTFUL_GSTIN.test(gstin);
        if (isSyncFlow) takeGstin(merchant);
        // A change that took effect at once is recorded too, as 'EXECUTED', so the status query
        // can report it.
        merchant.workflows.MERCHANT_UPDATE_GSTIN = createWorkflow(
          world.now(),
          isSyncFlow ? { workflowStatus: 'EXECUTED' } : {},
        );
        spendStepUpPass(visit);
        return {
          __typename: isSyncFlow
            ? 'MerchantGstinUpdateInSyncFlowResponse'
            : 'MerchantGstinUpdateAsyncFlowSuccessResponse',
          ...DONE,
          gstinUpdate: { gstin, isSyncFlow, isWorkFlowCreated: !isSyncFlow },
        };
      },
    ),

    merchantBankAccountUpdate: memberAfterStepUp(MANAGERS, (change: BankAccountChange, visit) => {
      const { world, merchant } = visit;
      const fail = (message: string) =>
        decline(message, 'MerchantBankAccountUpdateFailureResponse');
      const { addressProofDocument: proof } = change;
      // The proof is optional: without one there is no fault, and nothing is kept further down.
      const fault = proof && findFault(proof);
      if (fault) return fail(fault);
      const refusal = findRefusal(change.accountNumber);
      // This ends the call through `refuse`, not with the failure response that the other checks
      // return.
      if (refusal) return refuse(refusal.message);
      if (!bankBranches.has(change.ifscCode.toUpperCase())) return fail('There is no such branch.');
      if (isOpen(merchant.workflows.MERCHANT_BANK_DETAILS_UPDATE)) return fail(UNDER_REVIEW);

      if (proof) keepFile(world, merchant, proof);
      // Noted before the bank's answer is known, so the wanted account stays on the merchant even
      // if the call fails below. The document upload, which receives only a file, depends on an
      // earlier call for the account details.
      merchant.wanted.bankAccount = change;
      const { verificationStatus } = askBank(change.accountNumber);
      // The bank's answer leads three ways. 'VERIFIED' takes the account now, 'NOT_MATCHED' fails
      // in any case, and any other status opens a workflow, or fails if `isSyncOnly` is set.
      const isSyncFlow = verificationStatus === 'VERIFIED';
      // With `isSyncOnly`, the app asks for a proof of the account instead of waiting for a
      // reviewer.
      if (verificationStatus === 'NOT_MATCHED' || (!isSyncFlow && change.isSyncOnly)) {
        return fail('The account is in another name.');
      }
      // Must run before the workflow and the reply are built, as both read the account back from
      // the merchant.
      if (isSyncFlow) takeBankAccount(merchant, world.now());
      merchant.workflows.MERCHANT_BANK_DETAILS_UPDATE = createWorkflow(
        world.now(),
        isSyncFlow ? { workflowStatus: 'EXECUTED', bankAccountId: merchant.bankAccountId } : {},
      );
      spendStepUpPass(visit);
      return {
        __typename: 'MerchantBankAccountUpdateSuccessResponse',
        ...DONE,
        isSyncFlow,
        isWorkFlowCreated: !isSyncFlow,
        bankAccountDetails: isSyncFlow
          ? {
              ifscCode: merchant.bank.ifsc.value,
              accountNumber: merchant.bank.accountNumber.value,
              beneficiaryName: merchant.bank.accountName.value,
            }
          : null,
      };
    }),

    // Takes the proof of a bank account that could not be verified at once.
    merchantBankAccountDocumentUpload: memberAfterStepUp(
      MANAGERS,
      ({ document }: { document: File }, visit) => {
        const { world, merchant } = visit;
        const fail = (message: string) =>
          decline(message, 'MerchantBankAccountDocumentUploadFailureResponse');
        const fault = findFault(document, ACCOUNT_PROOF);
        if (fault) return fail(fault);
        // Needed here as well, because the assignment below would overwrite a change that is still
        // under review.
        if (isOpen(merchant.workflows.MERCHANT_BANK_DETAILS_UPDATE)) return fail(UNDER_REVIEW);
        keepFile(world, merchant, document);
        merchant.workflows.MERCHANT_BANK_DETAILS_UPDATE = createWorkflow(world.now());
        spendStepUpPass(visit);
        return { __typename: 'MerchantBankAccountDocumentUploadSuccessResponse', ...DONE };
      },
    ),

    merchantEmailUpdate: memberAfterStepUp(
      ['OWNER'],
      ({ updatedEmail, shouldUpdateContactEmail }: LoginEmailChange, visit) => {
        if (findUserByEmail(visit, updatedEmail)) {
          return decline('The email has already been taken.', 'MerchantEmailUpdateFailureResponse');
        }
        // The merchant's id goes along only when its contact email should change too; otherwise it
        // is null.
        askForNewEmail(visit, {
          address: updatedEmail,
          merchantId: shouldUpdateContactEmail ? visit.merchant.id : null,
        });
        spendStepUpPass(visit);
        return {
          __typename: 'MerchantEmailUpdateSuccessResponse',
          ...DONE,
          isExistingUser: false,
          isTeamMember: false,
          isOwner: true,
        };
      },
    ),
  },
};
