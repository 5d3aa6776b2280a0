import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

export type PickedImage = ImagePickerAsset;
export type PickerOptions = Omit<ImagePickerOptions, 'mediaTypes' | 'quality' | 'allowsMultipleSelection'>;

/** One picture as it is; none when the player thinks better of it. */
const opener = (launch: typeof launchCameraAsync) => async (options?: PickerOptions) => {
  const { assets } = await launch({ ...options, mediaTypes: ['images'], quality: 1 });
  return assets?.[0];
};

/** Browsers open the camera on phones, and elsewhere their file dialog; they don't crop. */
export const imagePicker = {
  askForCamera: () => requestCameraPermissionsAsync(),
  openCamera: opener(launchCameraAsync),
  openLibrary: opener(launchImageLibraryAsync),
};
