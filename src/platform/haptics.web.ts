export const impact = async (_strength: 'light' | 'medium' | 'heavy'): Promise<void> => {};

({}) as typeof import('./haptics.web') satisfies typeof import('./haptics');
