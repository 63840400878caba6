/** A browser's gestures need no root, and the first page does without a third of its code. */
export { View as GestureRoot } from 'react-native';
