const open = (name: string) => new BroadcastChannel(`stored ${name}`);

export function tellStored(name: string) {
  const channel = open(name);
  channel.postMessage(null);
  channel.close();
}

export function onStored(name: string, listener: () => void) {
  const channel = open(name);
  channel.onmessage = listener;
  return () => channel.close();
}

({ tellStored, onStored }) satisfies typeof import('./windows');
