import { Text } from '#/quarl/old/Text';
import { HomeCard } from '#/shared/homeWidgets/HomeCard';

/** Tells developers of a card that the server has sent in vain. Merchants don't see it. */
export function UnknownCard({ name }: { name: string }) {
  if (process.env.EXPO_PUBLIC_STAGE !== 'development') return null;
  return (
    <HomeCard>
      <Text>{`The server sends ${name}, and Home doesn't ask for its type or doesn't know it.`}</Text>
    </HomeCard>
  );
}
