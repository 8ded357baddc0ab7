import { applyForm, reachMilestone } from '../world/activation';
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

  const underReview = createBeginner(
    { id: 'ClayAndFire001', name: 'Clay & Fire', owner: 'Deepa Iyer' },
    addDays(now, -10),
  );
  reachMilestone(underReview, 'L2_COMPLETED', addDays(now, -2));

  const blocked = createBeginner(
    { id: 'NightMarket001', name: 'Night Market', owner: 'Esha Gill', pan: 'AAAPB1111B' },
    addDays(now, -3),
  );

  return { justActivated, limited, underReview, blocked } satisfies Record<string, MerchantRecord>;
}
