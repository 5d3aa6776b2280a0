/** Phones hold all code of their release. */
export const openNewRelease = async () => false;
export const stayOnRelease = (_isNeeded: boolean) => {};
export const fetchesAhead = () => false;
