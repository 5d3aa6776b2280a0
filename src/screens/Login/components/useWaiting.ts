import { useRef, useState } from 'react';

/** The busy dialog of one request at a time. */
export function useWaiting() {
  const [busyText, setBusyText] = useState<string>();
  const awaited = useRef(0);
  return {
    busyText,
    /** Answers how to ask whether the player still waits: a request that was given up fails in silence. */
    startWaiting(text: string) {
      const request = ++awaited.current;
      setBusyText(text);
      return () => request === awaited.current;
    },
    stopWaiting() {
      awaited.current++;
      setBusyText(undefined);
    },
  };
}
