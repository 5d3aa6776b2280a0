/** Shows on the control that was pressed last that it waits, until the answer is called. Phones have all code with them. */
export const showWaiting = () => () => {};
