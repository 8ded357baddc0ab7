/*
 * Maps the two settlement detail routes to their components; the list of settlements is drawn
 * within the Transactions tab.
 */
import { SettlementDetails } from '#/features/settlements/details/SettlementDetails';
import { SettlementsSourceList } from '#/features/settlements/details/SettlementsSourceList';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'settlements'> = { SettlementDetails, SettlementsSourceList };
