/*
 * Loads the Nunito faces from one file for each weight.
 */
import regular from '@expo-google-fonts/nunito/400Regular/Nunito_400Regular.ttf';
import medium from '@expo-google-fonts/nunito/500Medium/Nunito_500Medium.ttf';
import semiBold from '@expo-google-fonts/nunito/600SemiBold/Nunito_600SemiBold.ttf';
import bold from '@expo-google-fonts/nunito/700Bold/Nunito_700Bold.ttf';
import extraBold from '@expo-google-fonts/nunito/800ExtraBold/Nunito_800ExtraBold.ttf';
import black from '@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf';
import { loadAsync } from 'expo-font';

/**
 * The keys must match the names in font.ts, which selects a weight by its family name; a face
 * missing here couldn't be found by it. The promise rejects if loading fails.
 */
export const loadFonts = (): Promise<unknown> =>
  loadAsync({
    'Nunito-Regular': regular,
    'Nunito-Medium': medium,
    'Nunito-SemiBold': semiBold,
    'Nunito-Bold': bold,
    'Nunito-ExtraBold': extraBold,
    'Nunito-Black': black,
  });
