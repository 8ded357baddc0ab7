/*
 * Offers ready-made worlds by name, each of them createCompany with other options. The table is
 * the one source: the type, the list of names and the choices all derive from it, so a new entry
 * shows up in all three.
 */
import type { WorldData } from '../world/world';
import { createCompany } from './company';

const EVERYDAY = { paymentsADay: 8 };

const scenarios = {
  everyday: {
    about: 'An everyday shop',
    create: (now: Date) => createCompany(now, EVERYDAY),
  },
  manyPayments: {
    about: 'A busy shop with 5,000 payments',
    // At an average of 55 a day, the ninety days that createPayments fills come to just under
    // 5,000.
    create: (now: Date) => createCompany(now, { paymentsADay: 55, unpaidLinkCount: 250 }),
  },
  noPayments: {
    about: 'No payments yet',
    create: (now: Date) => createCompany(now, { paymentsADay: 0, unpaidLinkCount: 0 }),
  },
  emptyBalance: {
    about: 'All money is in the bank',
    create: (now: Date) => createCompany(now, { ...EVERYDAY, unsettledDays: 0 }),
  },
  fundsOnHold: {
    about: 'The company holds back the money',
    create: (now: Date) =>
      createCompany(now, { ...EVERYDAY, shopDetails: { isFundsOnHold: true } }),
  },
  settlementsBlocked: {
    about: 'Settlements are blocked',
    create: (now: Date) =>
      createCompany(now, { ...EVERYDAY, shopDetails: { isSettlementBlocked: true } }),
  },
};

export type ScenarioName = keyof typeof scenarios;

export const scenarioNames = Object.keys(scenarios) as ScenarioName[];

/** As somebody chooses among them. */
export const scenarioChoices = scenarioNames.map((name) => ({
  name,
  about: scenarios[name].about,
}));

/**
 * Builds a new world on each call, with the given moment as its present.
 */
export function createScenario(name: ScenarioName, now: Date): WorldData {
  return scenarios[name].create(now);
}
