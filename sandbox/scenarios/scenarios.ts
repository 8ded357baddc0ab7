import type { WorldData } from '../world/world';
import { createCompany } from './company';

const scenarios = {
  everyday: (now: Date) => createCompany(now, { paymentCount: 45 }),
  manyPayments: (now: Date) => createCompany(now, { paymentCount: 5000, unpaidLinkCount: 250 }),
  emptyBalance: (now: Date) => createCompany(now, { paymentCount: 45, unsettledDays: 0 }),
  fundsOnHold: (now: Date) =>
    createCompany(now, { paymentCount: 45, shopDetails: { isFundsOnHold: true } }),
  settlementsBlocked: (now: Date) =>
    createCompany(now, { paymentCount: 45, shopDetails: { isSettlementBlocked: true } }),
  noPayments: (now: Date) => createCompany(now, { paymentCount: 0, unpaidLinkCount: 0 }),
};

export type ScenarioName = keyof typeof scenarios;

export const scenarioNames = Object.keys(scenarios) as ScenarioName[];

export function createScenario(name: ScenarioName, now: Date): WorldData {
  return scenarios[name](now);
}
