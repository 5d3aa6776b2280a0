import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { imagePicker, type PickedImage } from '@/platform/imagePicker';
import { useImagePicker } from './useImagePicker';

jest.mock('@/platform/imagePicker', () => ({
  NoPictureError: class extends Error {},
  imagePicker: { askForCamera: jest.fn(), openCamera: jest.fn(), openLibrary: jest.fn() },
}));
const { askForCamera, openCamera, openLibrary } = jest.mocked(imagePicker);
type Permission = Awaited<ReturnType<typeof askForCamera>>;
const photo = (fileSize?: number) => ({ uri: 'file:///cat.jpg', fileSize }) as PickedImage;

let picker: ReturnType<typeof useImagePicker>;
function Screen() {
  picker = useImagePicker({ allowsEditing: true }, { fileSize: 100 });
  return picker.renderCameraPermissions(picker.openCamera);
}
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

beforeEach(() => {
  jest.useFakeTimers(); // toasts go by themselves
  jest.resetAllMocks();
  return render(<Screen />);
});

test('the camera waits for its permission, which the player can still give', async () => {
  openCamera.mockResolvedValue(photo(100));
  askForCamera.mockResolvedValueOnce({ granted: false, canAskAgain: true } as Permission);
  await act(() => picker.openCamera());
  expect(openCamera).not.toHaveBeenCalled();
  askForCamera.mockResolvedValueOnce({ granted: true, canAskAgain: true } as Permission);
  await press('Ask For Permissions');
  expect(picker.image).toEqual(photo(100));

  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  askForCamera.mockResolvedValueOnce({ granted: false, canAskAgain: false } as Permission);
  await act(() => picker.openCamera());
  await press('Go to settings');
  expect(openURL).toHaveBeenCalledWith('app-settings:');
});

test('a picture counts when it is small enough; choosing none, or failing to, gives up the last one', async () => {
  for (const [picked, accepted] of [
    [photo(100), photo(100)],
    [photo(101), undefined],
    [photo(1), photo(1)],
    [photo(), undefined],
    [photo(2), photo(2)],
    [undefined, undefined],
  ]) {
    openLibrary.mockResolvedValueOnce(picked);
    await act(() => picker.pickFromGallery());
    expect(picker.image).toEqual(accepted);
  }
  openLibrary.mockRejectedValueOnce(new Error('no library'));
  await act(() => picker.pickFromGallery());
  expect(picker.image).toBeUndefined();
});

test('only one picker is open at a time', async () => {
  let choose = (_: PickedImage) => {};
  openLibrary.mockReturnValueOnce(new Promise(resolve => (choose = resolve)));
  const first = picker.pickFromGallery();
  await act(() => picker.openCamera());
  expect(askForCamera).not.toHaveBeenCalled();
  choose(photo(1));
  await act(() => first);
  expect(picker.image).toEqual(photo(1));
});
