// A visit lasts while any screen of the lock is open. Who passed the lock on one of them isn't asked again on the next.
let openScreens = 0;
let isPassed = false;

export const lockVisit = {
  isPassed: () => isPassed,
  pass() {
    isPassed = openScreens > 0;
  },
  /** Who is asked again has to pass again. */
  end() {
    isPassed = false;
  },
  enter() {
    openScreens++;
    return () => {
      openScreens--;
      // A screen that takes the place of another opens in the same moment.
      setTimeout(() => {
        if (!openScreens) isPassed = false;
      });
    };
  },
};
