// Gestures need no root in a browser, and their code comes with the first screen that uses them.
export { View as GestureRoot } from 'react-native';
