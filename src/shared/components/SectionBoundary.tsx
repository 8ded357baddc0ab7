/*
 * Keeps an error thrown while drawing one section from taking down the screen around it. React
 * first asks for the failed state, which puts a small card in the section's place, and then has
 * the error reported under the section's name. Errors in event handlers or promises don't come
 * through here.
 */
import { Component, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { captureError } from '#/core/errors/ErrorReporter';
import { Button } from '#/quarl/old/Button';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';

/**
 * A function component of its own because the class below can't use hooks.
 */
function SectionError({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <Card alignItems="center" gap={2}>
      <Text size="small" color="shade.960" align="center" accessibilityRole="alert">
        {t('error.subHeading')}
      </Text>
      <Button variant="secondary" size="small" onClick={onRetry}>
        {t('error.retryButtonText')}
      </Button>
    </Card>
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
    // Trying again mounts the children anew, with fresh state; if they throw again, the card
    // returns. New children alone don't clear the failure.
    return <SectionError onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
