import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { Pet } from '@/api/types';
import { PetCollectionListItem } from './PetCollectionListItem';

const mockSheet = jest.fn((_: object) => null);
jest.mock('@/components/pets/PetCare/CareSheet', () => ({ CareSheet: (props: object) => mockSheet(props) }));
const opens = (operation: string) => expect.objectContaining({ pet, operation, isVisible: true });

beforeEach(() => mockSheet.mockClear());

const pet = { id: '1', name: 'Miso', image: {}, level: 4, levelProgressPercentage: 60, health: 35 } as Pet;
type Props = Partial<ComponentProps<typeof PetCollectionListItem>>;
const show = (props: Props) => render(<PetCollectionListItem pet={pet} {...props} />);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test.each<[Props, string, string]>([
  [{ isAgeDead: true, isDead: true, isNeedToFeed: true }, 'Restore', 'ageRevive'],
  [{ isDead: true, isNeedToFeed: true }, 'Restore', 'revive'],
  [{ isNeedToFeed: true, canRankUp: true, disabled: true }, 'Feed', 'healUp'],
  [{ canRankUp: true, canLvlUp: true }, 'Rank Up', 'rankUp'],
  [{ canLvlUp: true }, 'Level Up', 'levelUp'],
])('%j offers only "%s"', async (props, button, operation) => {
  await show(props);
  expect(screen.getAllByRole('button')).toHaveLength(2);
  await press(button);
  expect(mockSheet).toHaveBeenLastCalledWith(opens(operation));
});

test('a press on the row asks for the care that its caller wants, and only while the pet needs it', async () => {
  const onPressPet = jest.fn();
  const { rerender } = await show({ shouldCallFeed: true, isNeedToFeed: true, onPressPet });
  await press('Miso');
  expect(mockSheet).toHaveBeenLastCalledWith(opens('healUp'));
  mockSheet.mockClear();
  await rerender(<PetCollectionListItem pet={pet} onPressPet={onPressPet} />);
  expect(mockSheet).not.toHaveBeenCalled();
  expect(onPressPet).not.toHaveBeenCalled();
  await press('Miso');
  expect(onPressPet).toHaveBeenCalledTimes(1);
});
