// The kit's page shows each piece of the design kit, and each shared component,
// in all its states: at /kit all of them, at /kit/Buttons one.
//
// To add a section, write "components/<Subject>.kit.tsx" with a default export that
// draws `Example`s, and name it below in one line. It loads only when it is shown.

import type { ComponentType } from 'react';

type LoadSection = () => Promise<{ default: ComponentType }>;

export const sections: Record<string, LoadSection> = {
  Colours: () => import('./quarl/Colours.kit'),
  Texts: () => import('./quarl/Texts.kit'),
  Buttons: () => import('./quarl/Buttons.kit'),
  Fields: () => import('./quarl/Fields.kit'),
  Choices: () => import('./quarl/Choices.kit'),
  Surfaces: () => import('./quarl/Surfaces.kit'),
  Sheets: () => import('./quarl/Sheets.kit'),
  Icons: () => import('./quarl/Icons.kit'),
  Illustrations: () => import('./quarl/Illustrations.kit'),
  ListRows: () => import('./components/ListRows.kit'),
  Shimmers: () => import('./components/Shimmers.kit'),
  DetailsViews: () => import('./components/DetailsViews.kit'),
  Snackbars: () => import('./components/Snackbars.kit'),
  Modals: () => import('./components/Modals.kit'),
  ScreenChrome: () => import('./components/ScreenChrome.kit'),
  Boundaries: () => import('./components/Boundaries.kit'),
  SmallViews: () => import('./components/SmallViews.kit'),
  PageFrames: () => import('./components/PageFrames.kit'),
  HelpButton: () => import('./components/HelpButton.kit'),
  DatePickers: () => import('./components/DatePickers.kit'),
  CurrencySelectors: () => import('./components/CurrencySelectors.kit'),
  SegmentControls: () => import('./components/SegmentControls.kit'),
  TabBars: () => import('./components/TabBars.kit'),
  AmountFields: () => import('./components/AmountFields.kit'),
  ListSearch: () => import('./components/ListSearch.kit'),
  Entries: () => import('./components/Entries.kit'),
  Forms: () => import('./forms/Forms.kit'),
  InsightsWidgets: () => import('./components/InsightsWidgets.kit'),
  Files: () => import('./selfServe/Files.kit'),
  Banners: () => import('./selfServe/Banners.kit'),
  SettingsCards: () => import('./selfServe/SettingsCards.kit'),
  BankVerification: () => import('./selfServe/BankVerification.kit'),
  ChangeStatus: () => import('./selfServe/ChangeStatus.kit'),
  ActivationCards: () => import('./home/ActivationCards.kit'),
  PaymentHandles: () => import('./products/PaymentHandles.kit'),
  CardTap: () => import('./products/CardTap.kit'),
  ActivationForms: () => import('./activation/ActivationForms.kit'),
  OnboardingFields: () => import('./activation/OnboardingFields.kit'),
  DocumentCards: () => import('./activation/DocumentCards.kit'),
};
