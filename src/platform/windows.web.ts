const open = (name: string) => new BroadcastChannel(`stored ${name}`);

export function tellStored(name: string) {
  const channel = open(name);
  channel.postMessage(null);
  channel.close();
}

export function onStored(name: string, listener: () => void) {
  const channel = open(name);
  channel.onmessage = listener;
  // What localStorage holds may reach this window after the message, and tells of itself when it's there.
  const onStorage = ({ key }: StorageEvent) => key === name && listener();
  addEventListener('storage', onStorage);
  return () => {
    channel.close();
    removeEventListener('storage', onStorage);
  };
}

({ tellStored, onStored }) satisfies typeof import('./windows');
