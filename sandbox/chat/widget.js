// Stands in for the support chat's script: shows who is signed in, and keeps each player's messages on the server.
const messages = new URL('../messages', document.currentScript.src);

const style = document.createElement('style');
style.textContent = `
  body { display: flex; flex-direction: column; height: 100vh; box-sizing: border-box; margin: 0; padding: 16px;
    background: #fff; color: #393c46; font: 16px system-ui }
  ul { flex: 1; overflow: auto; list-style: none; padding: 0 }
  li { width: fit-content; margin: 8px 0 8px auto; padding: 8px 14px; border-radius: 14px; background: #dff5ec }
  form { display: flex; gap: 8px }
  input { flex: 1; min-width: 0 }
  input, button { padding: 12px; border: 1px solid #dddfe3; border-radius: 12px; font: inherit }`;

const name = document.createElement('div');
const list = document.createElement('ul');
const form = document.createElement('form');
form.innerHTML = '<input required aria-label="Message" placeholder="Message" /><button>Send</button>';

function add(text) {
  const item = document.createElement('li');
  item.textContent = text;
  list.append(item);
}

form.onsubmit = async event => {
  event.preventDefault();
  // Taken before the reset, which would empty the field.
  const { value } = form[0];
  form.reset();
  await fetch(messages, { method: 'POST', body: value });
  add(value);
};

const listeners = {};
const commands = {
  shutdown() {},
  // Both loading and sending use the URL changed here, so `boot` has to come before `show` for
  // messages to belong to the right player.
  boot({ user_id: id = 'visitor', email = 'a visitor' }) {
    messages.searchParams.set('player', id);
    name.textContent = `Signed in as ${email}`;
  },
  onShow: listener => (listeners.show = listener),
  onHide: listener => (listeners.hide = listener),
  // History is fetched before anything is attached to the page, and the listener is told last,
  // when the chat is already visible.
  async show() {
    for (const text of await (await fetch(messages)).json()) add(text);
    document.head.append(style);
    document.body.append(name, list, form);
    listeners.show?.();
  },
};

/**
 * The page's placeholder collects calls in `q` until this script loads. The queue must be taken
 * before the global is replaced, and is then replayed in order, each entry spread into command and
 * value.
 */
const waiting = Intercom.q;
self.Intercom = (command, value) => commands[command](value);
for (const call of waiting) Intercom(...call);
