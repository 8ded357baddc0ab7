import type { ReactNode } from 'react';
import { Caption } from '#/quarl/Caption';
import { Card } from '#/quarl/old/Card';

type HomeCardProps = {
  title?: string;
  children: ReactNode;
  testID?: string;
};

/** The surface of a card on Home, 16 px from its neighbours and from the page's edges. */
export function HomeCard({ title, children, testID }: HomeCardProps) {
  return (
    <Card margin={[2, 2, 0]} testID={testID}>
      {title && <Caption>{title}</Caption>}
      {children}
    </Card>
  );
}
