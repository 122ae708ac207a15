import { Component, type ReactNode } from 'react';

type Props = {
  children: ReactNode;
  /** What stands in the place of children that could not be drawn; nothing when left out. */
  fallback?(retry: () => void): ReactNode;
  /** Told once for each failure, before the fallback shows. */
  onError?(): void;
};

/** Keeps a part of the app that can't be drawn from taking the rest with it. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(): void {
    this.props.onError?.();
  }

  private readonly retry = (): void => this.setState({ failed: false });

  render(): ReactNode {
    if (this.state.failed) return this.props.fallback?.(this.retry) ?? null;
    return this.props.children;
  }
}
