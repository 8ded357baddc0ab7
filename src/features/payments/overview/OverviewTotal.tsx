import { useCountry } from '#/core/country/CountryProvider';
import { toAmount, writeCount } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { Box } from '#/quarl/Box';
import { Amount, type AmountProps } from '#/quarl/old/Amount';
import { Skeleton } from '#/quarl/Skeleton';
import { Text } from '#/quarl/Text';

interface OverviewTotalProps {
  title: string;
  /** In the lowest unit of the merchant's currency; missing when it can't be known. */
  figure?: { count: number; sum: number };
  suffix?: AmountProps['suffix'];
  /** With a place for the count. */
  caption: string;
  isLoading: boolean;
}

/** The figure that an overview is mainly about. */
export function OverviewTotal({ title, figure, suffix, caption, isLoading }: OverviewTotalProps) {
  const { activeCurrency } = useCountry();
  return (
    <Box padding="spacing.4" gap="spacing.1">
      <Text type="subtle">{title}</Text>
      {isLoading ? (
        <Box height="60px" justifyContent="space-evenly">
          <Skeleton width="40%" height={32} />
          <Skeleton width="40%" height={16} />
        </Box>
      ) : (
        <>
          <Amount
            amount={figure && toAmount(figure.sum)}
            currency={activeCurrency}
            suffix={suffix}
            size="xxxxlarge"
          />
          <Text size="small" type="subdued">
            {constructTranslatedSentence(caption, [writeCount(figure?.count, activeCurrency)])}
          </Text>
        </>
      )}
    </Box>
  );
}
