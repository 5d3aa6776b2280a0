/** For a heading below the screen's own one; phones know only one kind. */
export const SECTION: object = { 'aria-level': 2 };
