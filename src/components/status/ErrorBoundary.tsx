import { Component, type ReactNode } from 'react';

type Props = {
  children: ReactNode;
  /** What the children are drawn from; with another record they get another try. */
  record?: unknown;
  /** What stands in the place of children that could not be drawn; nothing when left out. */
  fallback?(retry: () => void): ReactNode;
  /** Told once for each failure, before the fallback shows. */
  onError?(): void;
};

type State = { failed: boolean; record: unknown };

/** Keeps a part of the app that can't be drawn from taking the rest with it. */
export class ErrorBoundary extends Component<Props, State> {
  state: State = { failed: false, record: this.props.record };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  static getDerivedStateFromProps({ record }: Props, state: State) {
    return record === state.record ? null : { failed: false, record };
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

type RecordViewProps = { record: unknown; render(): ReactNode };

/** One row or part of a reply; a record that can't be read leaves out this one alone. */
export function RecordView({ record, render }: RecordViewProps) {
  return (
    <ErrorBoundary record={record}>
      <Drawn render={render} />
    </ErrorBoundary>
  );
}

function Drawn({ render }: Pick<RecordViewProps, 'render'>) {
  return render();
}
