/** What closes the open dialogs, the top one last. */
const dialogs = new Set<() => void>();

/** The app itself goes back through here, the player doesn't. Not every browser's event tells the two apart. */
const { go } = history;
let isOwn = false;
history.go = delta => {
  isOwn = true;
  go.call(history, delta);
};

// Who insists gets out: browsers let no page keep two in a row. Where one keeps nobody, the screen below opens, which
// closes the dialogs just as well.
globalThis.navigation?.addEventListener('navigate', event => {
  if (event.navigationType !== 'traverse') return;
  const close = isOwn ? undefined : [...dialogs].at(-1);
  isOwn = false;
  if (!close || !event.cancelable || event.destination.index > navigation.currentEntry!.index) return;
  event.preventDefault();
  close();
});

/** How many entries of this page lie behind the open one; older browsers don't tell. */
function countBehind() {
  const index = globalThis.navigation?.currentEntry?.index;
  return index && index - navigation.entries().findIndex(({ sameDocument }) => sameDocument);
}

/** A fresh page has nothing to forget but floors of its own, and going back would cut off a reload by the player. */
const isReopened = Boolean(countBehind());

/** Nothing can keep a player from another page: the first screen gets an entry behind it that leads on there. */
function layFloor() {
  const { state } = history;
  history.replaceState({ ...state, isFloor: true }, '');
  history.pushState(state, '');
}

/** What follows when the page itself has gone back. */
let next: (() => void) | undefined;

addEventListener('popstate', event => {
  const { isFloor, ...state } = event.state ?? {};
  if (next) next();
  else if (isFloor) {
    history.replaceState(state, ''); // the first screen again, if there is no other page
    history.back();
  } else return;
  next = undefined;
  event.stopImmediatePropagation();
});

export const wayBack = {
  take(close: () => void) {
    if (countBehind() === 0) layFloor();
    dialogs.add(close);
    return () => void dialogs.delete(close);
  },

  // Once the open screen has got its entry, which then takes the place of the first one.
  forget() {
    if (!isReopened) return;
    setTimeout(() => {
      const behind = countBehind();
      if (!behind) return; // the player was faster
      const { state } = history;
      const address = location.href;
      next = () => {
        history.replaceState(state, '', address);
        if (dialogs.size) layFloor();
      };
      history.go(-behind);
    });
  },
};

({}) as typeof import('./wayBack.web') satisfies typeof import('./wayBack');
