/** Named by the sources of `expo` that the type check reaches. */
interface Window {
  $$EXPO_INITIAL_PROPS?: unknown;
}
