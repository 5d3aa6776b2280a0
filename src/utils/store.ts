export type Store<State extends object> = ReturnType<typeof createStore<State>>;

/** A state that lives outside of the drawing; `useSyncExternalStore` draws it. */
export function createStore<State extends object>(start: State) {
  let state = start;
  const listeners = new Set<() => void>();
  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    change(values: Partial<State>) {
      state = { ...state, ...values };
      for (const tell of listeners) tell();
    },
  };
}
