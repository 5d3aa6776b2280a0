import { Component, type ErrorInfo, type ReactNode } from 'react';
import { ErrorReporting } from '@/platform/errorReporting';
import { ErrorBoundaryScreen } from './ErrorBoundaryScreen';

/** Shows the error screen for the rest of the run once something below it can't be drawn. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: Error, info: ErrorInfo) {
    Console.error('Uncaught error:', error, info.componentStack);
    ErrorReporting.report(error);
  }

  override render() {
    return this.state.hasError ? <ErrorBoundaryScreen /> : this.props.children;
  }
}
