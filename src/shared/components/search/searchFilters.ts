/*
 * Holds what the parts of the search share: the filters, the shape of an option and of a request,
 * and small lookups that turn a filter into a text key or a keyboard, and a tab into a screen
 * name.
 */
import type { KeyboardTypeOptions } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import type { TextKey } from '#/i18n/TextKey';

export type SearchFilterType =
  | 'email'
  | 'phone'
  | 'paymentID'
  | 'paymentLinkID'
  | 'notes'
  | 'settlementID'
  | 'utr'
  | 'refundID'
  | 'receiptNumber';

export interface SearchFilterOption<Value extends string = string> {
  label: string;
  value: Value;
}

export interface SearchRequest {
  text: string;
  filter: SearchFilterType;
  searchTriggerSource: 'keyboard' | 'filter' | 'recentSearch';
}

/**
 * Partial, as `refundID` has no entry: whoever looks a type up must cope with `undefined`.
 */
export const RECENT_SEARCH_TYPES: Partial<Record<SearchFilterType, TextKey>> = {
  email: 'listViewSearch.recentSearchTypeEmail',
  phone: 'listViewSearch.recentSearchTypeMobile',
  paymentID: 'listViewSearch.recentSearchTypePaymentID',
  paymentLinkID: 'listViewSearch.recentSearchTypePaymentLinkID',
  notes: 'listViewSearch.recentSearchTypeNotes',
  settlementID: 'listViewSearch.recentSearchTypeSettlementID',
  utr: 'listViewSearch.recentSearchTypeUTR',
  receiptNumber: 'listViewSearch.recentSearchTypeReceiptNumber',
};

/**
 * A missing filter gets the default keyboard, as do `notes` and `utr`.
 */
export function getKeyboardType(filter?: SearchFilterType): KeyboardTypeOptions {
  if (filter === 'email') return 'email-address';
  if (filter === 'phone') return 'number-pad';
  return 'default';
}

/** The screen on which a search reports what the user does. */
export function getSearchScreen(selectedTab: string) {
  return selectedTab === 'payments'
    ? AppScreenNames.PAYMENTS_LISTING
    : AppScreenNames.SETTLEMENT_LISTING;
}
