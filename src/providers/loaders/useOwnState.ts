import { useEffect, useRef, useState } from 'react';

/** A state that belongs to somebody. It's gone with its owner, and what comes late for a former one is dropped. */
export function useOwnState<Value>(owner: unknown, initial: Value) {
  const [held, setHeld] = useState({ owner, value: initial });
  const current = useRef(owner);
  useEffect(() => {
    current.current = owner;
  });
  if (held.owner !== owner) setHeld({ owner, value: initial }); // who comes back begins anew
  const set = (value: Value) => {
    if (current.current === owner) setHeld({ owner, value });
  };
  return [held.owner === owner ? held.value : initial, set] as const;
}
