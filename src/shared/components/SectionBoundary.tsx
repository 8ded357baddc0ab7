import { Component, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { captureError } from '#/core/errors/ErrorReporter';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

function SectionError({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <View alignItems="center" gap={2} padding={3} backgroundColor="background.300">
      <Text size="small" color="shade.960" align="center" accessibilityRole="alert">
        {t('error.subHeading')}
      </Text>
      <Button variant="secondary" size="small" onClick={onRetry}>
        {t('error.retryButtonText')}
      </Button>
    </View>
  );
}

type SectionBoundaryProps = {
  /** Names the section in the report. */
  name: string;
  children: ReactNode;
};

/** Where drawing a section fails, only that section goes, and can be tried again. */
export class SectionBoundary extends Component<SectionBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    captureError(error, { tags: { section: this.props.name } });
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <SectionError onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
