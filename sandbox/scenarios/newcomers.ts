/*
 * Creates the merchants who are still on their way through activation, one for each stage or
 * outcome that the app can show. The builders stand on each other: starter, beginner, paper
 * bearer, applicant, each filling in more of the form through the same functions that the sandbox
 * world uses. Decisions and special traits are then added to single merchants. Records are changed
 * in place, so the order of the steps matters, and their dates run from the start of the form to
 * the decision.
 */
import { type DemoName, demoSignIns } from '../demoSignIns';
import type { SchemaType } from '../schemaTypes';
import { applyForm, changeStatus, reachMilestone } from '../world/activation';
import { checkRecord } from '../world/activationChecks';
import { addDays } from '../world/days';
import type { MerchantRecord } from '../world/records';
import { decide } from '../world/reviews';
import { createNewMerchant } from './merchants';

/**
 * What sets one newcomer apart; the builders fill in whatever is left out.
 */
type Newcomer = {
  id: string;
  name: string;
  /**
   * The person's full name as written in the form, not the name of a demo sign-in.
   */
  owner: string;
  pan?: string;
  /**
   * Stays null unless given, as for the company and the trust.
   */
  businessPan?: string;
  /**
   * Counts as 'PROPRIETORSHIP' if left out; 'PRIVATE' also brings a company number in
   * createPaperBearer.
   */
  type?: SchemaType<'MerchantBusinessTypeEnum'>;
  subCategory?: string;
};

/** A merchant who has said what its business does and where. */
function createStarter(newcomer: Newcomer, startedAt: Date) {
  const { id, name, type = 'PROPRIETORSHIP' } = newcomer;
  const merchant = createNewMerchant(id, name, startedAt);
  // Serves as both the registered and the operating address.
  const address = { line1: '7, Church Street', city: 'Bengaluru', state: 'KA', zipCode: 560038 };
  applyForm(merchant.business, {
    type,
    subCategory: newcomer.subCategory ?? 'fashion_and_lifestyle',
    model: 'Things made by hand, sold online',
    websites: [''],
    name,
    billingLabel: name,
    address: { registered: address, operation: address },
  });
  // Has to follow the answers, as it works on what the record holds by then. Each later builder
  // that adds answers for checking calls it again.
  checkRecord(merchant);
  return merchant;
}

/** A merchant who has filled in the first half of the activation form, which was then checked. */
function createBeginner(newcomer: Newcomer, startedAt: Date) {
  // Most newcomers share this default PAN. One that must differ in the checks brings its own, as
  // `lookalike` and `blocked` do.
  const { owner, pan = 'ABCPK4321K', businessPan = null } = newcomer;
  const merchant = createStarter(newcomer, startedAt);
  applyForm(merchant.contactPerson, { name: owner });
  applyForm(merchant.stakeholder, { name: owner, pan });
  applyForm(merchant.business, { businessPan });
  checkRecord(merchant);
  // The milestone comes after the check, so that it is reached with the PAN and the owner's name
  // already looked at.
  reachMilestone(merchant, 'L1_COMPLETED', startedAt);
  return merchant;
}

/** A merchant who has only the documents left to upload. */
function createPaperBearer(person: DemoName, newcomer: Newcomer, startedAt: Date) {
  const merchant = createBeginner(newcomer, startedAt);
  const { email, phone } = demoSignIns[person];
  // The value of the phone field is itself an object, so it is passed inside `value`, while the
  // e-mail address can be given as plain text.
  applyForm(merchant.contactPerson, {
    email,
    phone: { value: { number: phone, countryCode: '+91' } },
  });
  applyForm(merchant.bank, {
    accountName: newcomer.name,
    accountNumber: '50100012345678',
    ifsc: 'KESB0000123',
  });
  applyForm(merchant.business, {
    gstin: '',
    companyCin: newcomer.type === 'PRIVATE' ? 'U12345KA2020PTC123456' : null,
  });
  // Checks once more, now that the bank account and the contact details are there.
  checkRecord(merchant);
  return merchant;
}

/**
 * `as const` keeps the exact names, so each can be used as a key of `merchant.document`.
 */
const PAPERS = ['aadharFront', 'aadharBack', 'personalPan', 'gstCertificate'] as const;

/** A merchant who has uploaded all documents and waits for the review. */
function createApplicant(person: DemoName, newcomer: Newcomer, now: Date) {
  // The form was begun ten days ago and completed two days ago, which leaves yesterday for the
  // decisions that createNewcomers adds.
  const merchant = createPaperBearer(person, newcomer, addDays(now, -10));
  for (const kind of PAPERS) {
    // The id joins merchant and kind, as in 'file_ClayAndFire001_aadharFront', so no two uploads
    // share one.
    merchant.document[kind].values = [{ id: `file_${newcomer.id}_${kind}`, url: null }];
  }
  applyForm(merchant.stakeholder, { isAadharLinked: false });
  applyForm(merchant.business, { gstin: '29ABCPK4321K1Z5' });
  // Comes last, when the papers and the remaining answers are in place.
  reachMilestone(merchant, 'L2_COMPLETED', addDays(now, -2));
  return merchant;
}

/** Merchants who have signed up and told hardly more than their names. */
function createBlankMerchants(now: Date) {
  const unverifiedPhone = createNewMerchant('KiteHouse00001', 'Kite House', now);
  // The only one of these five whose contact e-mail is filled in.
  unverifiedPhone.contactPerson.email.value = demoSignIns.unverifiedPhone.email;
  return {
    newOwner: createNewMerchant('CycleWorks0001', null, now),
    webOwner: createNewMerchant('InkAndThread01', 'Ink & Thread', now),
    unverifiedEmail: createNewMerchant('PaperBoats0001', 'Paper Boats', now),
    unverifiedPhone,
    phoneOwner: createNewMerchant('RoofGarden0001', null, now),
  };
}

/** Merchants on their way to a full account, named after their owners. */
export function createNewcomers(now: Date) {
  // Created before `offered`, which names this shop as the one it referred.
  const justActivated = createBeginner(
    { id: 'PaperLanterns1', name: 'Paper Lanterns', owner: 'Bela Shah' },
    addDays(now, -1),
  );

  const offered = createBeginner(
    { id: 'CopperKettle01', name: 'Copper Kettle', owner: 'Imran Baig' },
    addDays(now, -2),
  );
  // Changes only the listed fields and leaves the other onboarding counters at their start values.
  Object.assign(offered.onboarding, {
    isMtuCouponAvailable: true,
    referralSuccessPopupCount: 1,
    refereeNames: [justActivated.name.display],
    referredCount: 1,
    referralAmount: 10_000_000,
  });
  // Copied from the referral amount, so that the credit and the reward shown for it stay equal.
  offered.credits.amount = Number(offered.onboarding.referralAmount);

  const limited = createBeginner(
    { id: 'SpiceRoute0001', name: 'Spice Route', owner: 'Chetan Rao' },
    addDays(now, -45),
  );

  // createLedger gives this merchant a single payment, and `limited` up to twelve.
  const nearLimit = createBeginner(
    { id: 'MangoLane00001', name: 'Mango Lane', owner: 'Jaya Nair' },
    addDays(now, -45),
  );

  // No decision follows, so the application stays as createApplicant leaves it.
  const underReview = createApplicant(
    'underReview',
    { id: 'ClayAndFire001', name: 'Clay & Fire', owner: 'Deepa Iyer' },
    now,
  );
  const lookalike = createApplicant(
    'lookalike',
    { id: 'TinLamp0000001', name: 'Tin Lamp', owner: 'Wasim Khan', pan: 'AAAPR1111R' },
    now,
  );
  const askedForMore = createApplicant(
    'askedForMore',
    { id: 'RedKite0000001', name: 'Red Kite', owner: 'Ishan Das' },
    now,
  );
  // The website is filled in before the decision, so it is part of what the review answers.
  applyForm(askedForMore.business, { websites: ['https://redkite.example'] });
  decide(askedForMore, 'NEEDS_CLARIFICATION', addDays(now, -1));

  const rejected = createApplicant(
    'rejected',
    { id: 'MoonMarket0001', name: 'Moon Market', owner: 'Zoya Ali' },
    now,
  );
  decide(rejected, 'REJECTED', addDays(now, -1));

  const lineOfBusinessPending = createApplicant(
    'lineOfBusinessPending',
    { id: 'CedarHouse0001', name: 'Cedar House', owner: 'Rohan Jain' },
    now,
  );
  // Sets the status through changeStatus, whereas the other three outcomes here go through
  // `decide`.
  changeStatus(lineOfBusinessPending, 'ACTIVATED_MCC_PENDING', addDays(now, -1));
  lineOfBusinessPending.onboarding.upiTerminalProcurementStatus = 'REJECTED';

  const newlyActivated = createApplicant(
    'newlyActivated',
    { id: 'BluePottery001', name: 'Blue Pottery', owner: 'Yash Soni' },
    now,
  );
  // The GSTIN is emptied only after this decision; the application itself was made and decided
  // with one.
  decide(newlyActivated, 'ACTIVATED', addDays(now, -1));
  // A shop that sells too little for the tax can still add a GSTIN later.
  applyForm(newlyActivated.business, { gstin: '' });
  newlyActivated.onboarding.upiTerminalProcurementStatus = 'PENDING';

  const blocked = createBeginner(
    { id: 'NightMarket001', name: 'Night Market', owner: 'Esha Gill', pan: 'AAAPB1111B' },
    addDays(now, -3),
  );

  // The five merchants from here on all began five days ago and have not sent their forms in.
  const startedAt = addDays(now, -5);
  const proprietor = createPaperBearer(
    'proprietor',
    { id: 'SilkSparrow001', name: 'Silk Sparrow', owner: 'Neha Kapoor' },
    startedAt,
  );
  // Both numbers contain the default PAN, 'ABCPK4321K', as their characters 3 to 12, so they fit
  // this owner.
  proprietor.gstins = ['29ABCPK4321K1Z5', '27ABCPK4321K1Z3'];
  const company = createPaperBearer(
    'company',
    {
      id: 'HillsideTea001',
      name: 'Hillside Teas',
      owner: 'Arjun Sethi',
      type: 'PRIVATE',
      businessPan: 'AABCH4321K',
    },
    startedAt,
  );
  const trust = createPaperBearer(
    'trust',
    {
      id: 'OpenBook000001',
      name: 'Open Book Trust',
      owner: 'Farah Mirza',
      type: 'TRUST',
      businessPan: 'AABTO4321K',
      subCategory: 'schools',
    },
    startedAt,
  );
  const individual = createPaperBearer(
    'individual',
    { id: 'KiranReads0001', name: 'Kiran Reads', owner: 'Kiran Lobo', type: 'UNREGISTERED' },
    startedAt,
  );
  // Has described the business only: no contact name, no PAN and no milestone yet.
  const guided = createStarter(
    { id: 'PetalPress0001', name: 'Petal Press', owner: 'Maya Dutta' },
    startedAt,
  );

  // The keys matter beyond this function: createMemberships makes the sign-in of the same name the
  // owner, and createLedger picks some merchants by key. `satisfies` rejects a key that is no
  // sign-in name and still keeps the exact keys in the type.
  return {
    justActivated,
    offered,
    nearLimit,
    limited,
    underReview,
    lookalike,
    askedForMore,
    rejected,
    lineOfBusinessPending,
    newlyActivated,
    blocked,
    proprietor,
    company,
    trust,
    individual,
    guided,
    ...createBlankMerchants(now),
  } satisfies Partial<Record<DemoName, MerchantRecord>>;
}
