/*
 * Catches errors thrown while the tree below is drawn, reports them and shows CrashScreen instead.
 * React calls `getDerivedStateFromError` first, which switches the picture, and
 * `componentDidCatch` after that, so the id of the report reaches the screen one render later.
 * Nothing here sets `hasFailed` back.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { captureFatalError } from '#/core/errors/ErrorReporter';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { CrashScreen } from './CrashScreen';

type ErrorBoundaryState = { hasFailed: boolean; errorEventId: string };

/** Takes the place of everything below it once drawing any of that has failed. */
export class ErrorBoundary extends Component<{ children: ReactNode }, ErrorBoundaryState> {
  override state = { hasFailed: false, errorEventId: '' };
  /**
   * Read once, when the boundary is created, so the answer can't change between two renders of the
   * crash screen.
   */
  private readonly asksForFeedback = RemoteConfig.getValue(
    RemoteConfigKeys.SENTRY_SHOW_ERROR_FEEDBACK,
  );

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, info: ErrorInfo) {
    this.setState({ errorEventId: captureFatalError(error, { ...info }) });
  }

  override render() {
    const { hasFailed, errorEventId } = this.state;
    if (!hasFailed) return this.props.children;
    return <CrashScreen errorEventId={errorEventId} asksForFeedback={this.asksForFeedback} />;
  }
}
