/*
 * Opens the currency selector from a button that shows the chosen code, starting with INR.
 */
import { useState } from 'react';
import type { CurrencyCodeEnum } from '#/graphql/generated/enums';
import { Button } from '#/quarl/old/Button';
import { CurrencySelector } from '#/shared/components/inputs/CurrencySelector';
import { Example } from '../Example';

export default function CurrencySelectors() {
  const [isOpen, setIsOpen] = useState(false);
  const [currency, setCurrency] = useState<CurrencyCodeEnum>('INR');
  return (
    <Example title="Currency of a payment link">
      <Button variant="secondary" onClick={() => setIsOpen(true)}>
        {`Currency: ${currency}`}
      </Button>
      <CurrencySelector
        visible={isOpen}
        selectedCurrency={currency}
        onClose={() => setIsOpen(false)}
        onSearchInputFocus={() => {}}
        onCurrencySelect={(code) => {
          // The choice is stored and the selector hidden in one go, so the button already shows
          // the new code when the sheet leaves. Closing through onClose keeps the earlier
          // currency.
          setCurrency(code);
          setIsOpen(false);
        }}
      />
    </Example>
  );
}
