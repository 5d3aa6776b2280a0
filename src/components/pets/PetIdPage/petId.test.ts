import { petIdOfLink } from './petId';

test.each([
  ['https://zolvane.example/download/verify/ab12x', 'AB12X'],
  ['zolvane://download/verify/AB12X?from=card', 'AB12X'],
  ['AB12X', undefined],
  ['https://example.org/menu/AB12X', undefined],
  ['https://zolvane.example/download/verify/', undefined],
  ['https://zolvane.example/download/verify/ab-12', undefined],
  [`https://zolvane.example/download/verify/${'A'.repeat(21)}`, undefined],
])('%s holds the code %p', (text, code) => {
  expect(petIdOfLink(text)).toBe(code);
});
