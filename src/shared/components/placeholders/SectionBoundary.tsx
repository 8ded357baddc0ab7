/*
 * Catches what its children throw while rendering and shows a card with a retry button in their
 * place. React takes the state that brings up the card from getDerivedStateFromError, then calls
 * componentDidCatch, which reports the error. Errors in event handlers or promises don't come
 * through here.
 */
import { Component, type ReactNode } from 'react';
import { captureError } from '#/core/errors/ErrorReporter';
import { useTranslation } from '#/i18n/i18n';
import { Card } from '#/quarl/old/Card';
import { RetryNotice } from './RetryNotice';

function SectionError({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <Card>
      <RetryNotice message={t('error.subHeading')} onRetry={onRetry} />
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
    // Clearing the flag mounts the children afresh; should they throw again, the card returns and
    // another report goes out.
    return <SectionError onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
