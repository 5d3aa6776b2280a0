/*
 * Scales sizes from a reference window to the device's; on the web they stay as they are.
 */
import { Dimensions, Platform } from 'react-native';

const REFERENCE_SHORT = 350;
const REFERENCE_LONG = 680;

/**
 * Read once at import, so turning the device later changes nothing.
 */
const { width, height } = Dimensions.get('window');
const unscaled = Platform.OS === 'web';
const across = unscaled ? 1 : Math.min(width, height) / REFERENCE_SHORT;
const along = unscaled ? 1 : Math.max(width, height) / REFERENCE_LONG;

export const scale = (size: number) => size * across;
export const verticalScale = (size: number) => size * along;
/**
 * Applies part of the change: at a factor of 1.2, scale turns 10 into 12, this into 11.
 */
export const moderateScale = (size: number, factor = 0.5) => size + (scale(size) - size) * factor;
export const moderateVerticalScale = (size: number, factor = 0.5) => size + (verticalScale(size) - size) * factor;
