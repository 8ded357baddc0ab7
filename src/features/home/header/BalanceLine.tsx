import { useCountry } from '#/core/country/CountryProvider';
import { Malaysia } from '#/core/country/countries';
import { toAmount, writeMoney } from '#/core/formats/money';
import { useTranslation } from '#/i18n/i18n';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/old/Text';
import type { getBalance } from './balance';

export function BalanceLine({ money, limit }: ReturnType<typeof getBalance>) {
  const { t } = useTranslation();
  const { activeCountry, activeCurrency } = useCountry();
  // A Malaysian shop has ringgit, even where its record names rupees.
  const currency = activeCountry === Malaysia.code ? activeCurrency : money?.currency.code;
  return (
    <Text size="large" color="white.900">
      <Text size={limit ? 'xxsmall' : 'small'} color="tone.950">
        {t('home.balance')}
      </Text>
      {'  '}
      <Amount
        amount={money ? toAmount(Number(money.value)) : undefined}
        currency={currency ?? ''}
      />
      {limit && (
        <Text size="xxsmall" color="tone.950">
          {'  /\u00a0\u00a0'}
          {writeMoney(limit).replace('.00', '')}
        </Text>
      )}
    </Text>
  );
}
