/** Phones show by themselves that more follows. */
export { ScrollView as FadingScrollView } from 'react-native';
