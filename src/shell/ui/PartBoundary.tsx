import { Component, type ReactNode } from 'react';
import { LoggingService } from '@/app/logging/loggingService';

interface PartBoundaryProps {
  /** What the log calls the part. */
  name: string;
  children?: ReactNode;
}

/** Around each card of a list and each part of a portal page: one that can't be drawn is left out, the page stays. */
export class PartBoundary extends Component<PartBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    LoggingService.error(`Left out: ${this.props.name}`, { error: LoggingService.formatError(error) });
  }

  override componentDidUpdate(before: PartBoundaryProps, { hasFailed }: { hasFailed: boolean }) {
    // What it shows has changed since, and may be in order by now.
    if (hasFailed && before.children !== this.props.children) this.setState({ hasFailed: false });
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
