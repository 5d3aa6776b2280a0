// The page of the support chat, whose script comes from outside and must not run beside the wallet's keys: it works only
// in a frame without an address, or on the host that the build has named for it alone.
const ownHost = document.querySelector('meta[name="own-host"]')?.content;

function open({ data, source }) {
  if (source !== parent) return;
  removeEventListener('message', open);
  const { script, player } = JSON.parse(data);

  // Keeps what it's told until the script takes over.
  const waiting = function () {
    waiting.c(arguments);
  };
  waiting.q = [];
  waiting.c = call => waiting.q.push(call);
  self.Intercom = waiting;
  Intercom('shutdown'); // A host of its own remembers players.
  Intercom('boot', player);
  Intercom('onShow', () => parent.postMessage('open', '*'));
  Intercom('onHide', () => parent.postMessage('closed', '*'));
  Intercom('show');

  const service = document.createElement('script');
  service.src = script;
  service.onerror = () => parent.postMessage('failed', '*');
  document.head.append(service);
}

if (parent !== self && ['null', ownHost].includes(self.origin)) {
  addEventListener('message', open);
  parent.postMessage('ready', '*');
}
