import { useCountry } from '#/core/country/CountryProvider';
import { toAmount } from '#/core/formats/money';
import { Box } from '#/quarl/Box';
import { Amount, type AmountProps } from '#/quarl/old/Amount';
import { Skeleton } from '#/quarl/Skeleton';
import { Text } from '#/quarl/Text';

interface OverviewTotalProps {
  title: string;
  /** In the lowest unit of the merchant's currency. */
  sum?: number;
  suffix?: AmountProps['suffix'];
  caption: string;
  isLoading: boolean;
}

/** The figure that an overview is mainly about. */
export function OverviewTotal({ title, sum = 0, suffix, caption, isLoading }: OverviewTotalProps) {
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
            amount={toAmount(sum)}
            currency={activeCurrency}
            suffix={suffix}
            size="xxxxlarge"
          />
          <Text size="small" type="subdued">
            {caption}
          </Text>
        </>
      )}
    </Box>
  );
}
