import { logError } from '@tarvo/core/logging/crashLog';
import { Component, type PropsWithChildren } from 'react';

/** Messages are stored: one that cannot be drawn is left out, or it would break the room at every opening. */
export class ContentGuard extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    logError(error);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
