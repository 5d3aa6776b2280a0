export const impact = async (_strength: 'light' | 'medium' | 'heavy'): Promise<void> => {};
/** Only some phones' browsers can. */
export const vibrate = () => void navigator.vibrate?.(400);

({}) as typeof import('./haptics.web') satisfies typeof import('./haptics');
