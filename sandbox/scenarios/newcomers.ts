import { applyForm, changeStatus, reachMilestone } from '../world/activation';
import { checkRecord } from '../world/activationChecks';
import { addDays } from '../world/days';
import type { MerchantRecord } from '../world/records';
import { createNewMerchant } from './merchants';

type Newcomer = { id: string; name: string; owner: string; pan?: string };

/** A merchant who has filled in the first form, and been judged by it. */
function createBeginner({ id, name, owner, pan = 'ABCPK4321K' }: Newcomer, startedAt: Date) {
  const merchant = createNewMerchant(id, name, startedAt);
  applyForm(merchant.contactPerson, { name: owner });
  applyForm(merchant.business, {
    type: 'PROPRIETORSHIP',
    subCategory: 'fashion_and_lifestyle',
    model: 'Things made by hand, sold online',
    name,
    billingLabel: name,
    address: { registered: { line1: '7, Church Street', city: 'Bengaluru', zipCode: 560001 } },
  });
  applyForm(merchant.stakeholder, { name: owner, pan });
  checkRecord(merchant);
  reachMilestone(merchant, 'L1_COMPLETED', startedAt);
  return merchant;
}

/** One who has sent all its papers, too. */
function createApplicant(newcomer: Newcomer, now: Date) {
  const merchant = createBeginner(newcomer, addDays(now, -10));
  reachMilestone(merchant, 'L2_COMPLETED', addDays(now, -2));
  return merchant;
}

/** Merchants who have come some way towards a full account. */
export function createNewcomers(now: Date) {
  const justActivated = createBeginner(
    { id: 'PaperLanterns1', name: 'Paper Lanterns', owner: 'Bela Shah' },
    addDays(now, -1),
  );
  justActivated.onboarding.isMtuCouponAvailable = true;

  const limited = createBeginner(
    { id: 'SpiceRoute0001', name: 'Spice Route', owner: 'Chetan Rao' },
    addDays(now, -45),
  );
  Object.assign(limited.onboarding, {
    isMtuCouponCongratulatoryPopupEnabled: true,
    referralSuccessPopupCount: 1,
    refereeNames: [justActivated.name.display],
    referredCount: 1,
    referralAmount: 10_000_000,
  });

  const nearLimit = createBeginner(
    { id: 'MangoLane00001', name: 'Mango Lane', owner: 'Jaya Nair' },
    addDays(now, -45),
  );

  const underReview = createApplicant(
    { id: 'ClayAndFire001', name: 'Clay & Fire', owner: 'Deepa Iyer' },
    now,
  );
  const lookalike = createApplicant(
    { id: 'TinLamp0000001', name: 'Tin Lamp', owner: 'Wasim Khan', pan: 'AAAPR1111R' },
    now,
  );
  const askedForMore = createApplicant(
    { id: 'RedKite0000001', name: 'Red Kite', owner: 'Ishan Das' },
    now,
  );
  askedForMore.document.aadharFront.clarificationReasons = [
    { comment: 'The name can’t be read.', isCurrentClarification: true },
  ];
  changeStatus(askedForMore, 'NEEDS_CLARIFICATION', addDays(now, -1));

  const rejected = createApplicant(
    { id: 'MoonMarket0001', name: 'Moon Market', owner: 'Zoya Ali' },
    now,
  );
  changeStatus(rejected, 'REJECTED', addDays(now, -1));

  const lineOfBusinessPending = createApplicant(
    { id: 'CedarHouse0001', name: 'Cedar House', owner: 'Rohan Jain' },
    now,
  );
  changeStatus(lineOfBusinessPending, 'ACTIVATED_MCC_PENDING', addDays(now, -1));
  lineOfBusinessPending.onboarding.upiTerminalProcurementStatus = 'REJECTED';

  const newlyActivated = createApplicant(
    { id: 'BluePottery001', name: 'Blue Pottery', owner: 'Yash Soni' },
    now,
  );
  changeStatus(newlyActivated, 'ACTIVATED', addDays(now, -1));
  newlyActivated.onboarding.upiTerminalProcurementStatus = 'PENDING';

  const blocked = createBeginner(
    { id: 'NightMarket001', name: 'Night Market', owner: 'Esha Gill', pan: 'AAAPB1111B' },
    addDays(now, -3),
  );

  return {
    justActivated,
    nearLimit,
    limited,
    underReview,
    lookalike,
    askedForMore,
    rejected,
    lineOfBusinessPending,
    newlyActivated,
    blocked,
  } satisfies Record<string, MerchantRecord>;
}
