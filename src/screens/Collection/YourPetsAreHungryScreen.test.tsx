import { act, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import type { Pet } from '@/api/types';
import { ModalProvider, useModal } from '@/providers/ModalProvider/ModalProvider';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { YourPetsAreHungryScreen } from './YourPetsAreHungryScreen';

jest.mock('@/hooks/useNavigation', () => ({ useNavigation: () => ({}) }));
jest.mock('@/providers/PlayProvider/PlayProvider', () => ({ usePlay: jest.fn() }));

const pet = (name: string, health: number) =>
  ({ id: name, name, health, image: {}, healUpAvailable: health < 100 }) as Pet;

let isDialogOpen: boolean;
let leave: () => void;
/** Opens the screen as the reminder does: with a dialog marked as open. */
function Reminder() {
  const { isVisible, setModalOpened } = useModal();
  const [isOpen, setIsOpen] = useState(true);
  isDialogOpen = isVisible;
  leave = () => setIsOpen(false);
  useEffect(() => setModalOpened(), [setModalOpened]);
  return isOpen && <YourPetsAreHungryScreen />;
}

test('only hungry pets are listed, and other prompts wait until the reminder has gone', async () => {
  jest.mocked(usePlay).mockReturnValue({ playablePets: [pet('Ada', 99), pet('Bo', 100)] } as never);
  await render(<Reminder />, { wrapper: ModalProvider });
  expect(screen.getByRole('button', { name: 'Ada' })).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Bo' })).toBeNull();
  expect(isDialogOpen).toBe(true);
  await act(async () => leave());
  expect(isDialogOpen).toBe(false);
});
