import { render, screen } from '@testing-library/react-native';
import { PlayEnergy } from './PlayEnergy';

test.each([
  [24.999999, 24],
  [9.999, 9.99],
])('%d of energy reads %d, and is told so to a screen reader', async (energy, shown) => {
  await render(<PlayEnergy energy={energy} maxEnergy={25} />);
  expect(screen.getByText(`${shown} / 25`)).toBeOnTheScreen();
  expect(screen.getByLabelText('Energy')).toHaveAccessibilityValue({ now: shown, text: `${shown} / 25` });
});
