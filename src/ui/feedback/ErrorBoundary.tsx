import { Component, type ErrorInfo, type ReactNode } from 'react';
import { ErrorService } from '@/core/ErrorService';

interface ErrorBoundaryProps {
  children?: ReactNode;
  /** Takes the place of what failed; nothing does without it. */
  fallback?: ReactNode;
  /** What is drawn: when it changes, a failure is forgotten. */
  resetKey?: unknown;
}

/** Fences off a part whose drawing may fail: it goes, is reported, and the rest of the screen stays. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidUpdate({ resetKey }: ErrorBoundaryProps, { hasError }: { hasError: boolean }) {
    if (hasError && resetKey !== this.props.resetKey) this.setState({ hasError: false });
  }

  override componentDidCatch(error: Error, info: ErrorInfo) {
    ErrorService.CaptureException(error, { componentStack: info.componentStack });
  }

  override render() {
    return this.state.hasError ? (this.props.fallback ?? null) : this.props.children;
  }
}
