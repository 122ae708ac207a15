import { createRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

const ROOM_ABOVE = 10;

/** Knows where the fields of a long form are, to bring into sight the one that is missing. */
export class FormScroller {
  readonly view = createRef<ScrollView>();
  private readonly tops = new Map<string, number>();

  /** The props of the view around a field, which stands right in the form. */
  readonly place = (field: string) => ({
    onLayout: ({ nativeEvent }: LayoutChangeEvent): void => void this.tops.set(field, nativeEvent.layout.y),
  });

  show(field: string): void {
    const top = this.tops.get(field);
    if (top !== undefined) this.view.current?.scrollTo({ y: Math.max(0, top - ROOM_ABOVE) });
  }
}
