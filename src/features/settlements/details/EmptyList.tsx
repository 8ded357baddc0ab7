import { SettlementsIllustration } from '#/features/settlements/list/SettlementsIllustration';
import { Box } from '#/quarl/Box';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';

interface EmptyListProps {
  title: string;
  subTitle: string;
}

/** Stands in the middle of its parent when there is nothing to list, or nothing has come. */
export function EmptyList({ title, subTitle }: EmptyListProps) {
  return (
    <Box justifyContent="center" style={{ flexGrow: 1 }}>
      <EmptyState picture={<SettlementsIllustration />} title={title} description={subTitle} />
    </Box>
  );
}
