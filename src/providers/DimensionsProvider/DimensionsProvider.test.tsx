import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, Text } from 'react-native';
import { DimensionsProvider, useDimensions } from './DimensionsProvider';

const Width = () => <Text>{useDimensions().windowWidth}</Text>;

test('the layout follows each turn of the phone, also where all are told by one record', async () => {
  let turn: (metrics: object) => void = () => {};
  jest.spyOn(Dimensions, 'addEventListener').mockImplementation((_, listener) => {
    turn = listener as typeof turn;
    return { remove: () => {} } as ReturnType<typeof Dimensions.addEventListener>;
  });
  await render(<Width />, { wrapper: DimensionsProvider });
  const metrics = { window: {}, screen: {} };
  for (const width of [844, 390]) {
    metrics.window = { width, height: 800 };
    await act(async () => turn(metrics));
    screen.getByText(String(width));
  }
});
