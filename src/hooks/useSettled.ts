import { useEffect, useState } from 'react';

/** A text once it has stood still for so many ms: what a player types is looked up when they pause. */
export function useSettled(text: string, time: number): string {
  const [settled, setSettled] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), time);
    return () => clearTimeout(timer);
  }, [text, time]);
  return settled;
}
