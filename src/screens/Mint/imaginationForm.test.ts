import type { Text2ImageAttribute } from '@/api/types';
import { isComplete, randomValues, shownAttributes, startValues, toInput } from './imaginationForm';

const attribute = (id: string, names: string[], facts: Partial<Text2ImageAttribute> = {}): Text2ImageAttribute => ({
  id,
  name: id,
  isRequired: false,
  maxSelections: 1,
  options: names.map(name => ({ id: name.toLowerCase(), name, icon: '' })),
  ...facts,
});
const attributes = [
  attribute('animal', ['Cat', 'Dog', 'Horse'], { isRequired: true }),
  attribute('cat', ['Persian'], { isRequired: true }),
  attribute('dog', ['Beagle']),
  attribute('accessories', ['Hat', 'Bow', 'Scarf'], { maxSelections: 2 }),
];
const start = startValues(attributes);

test('the breed of an animal is shown, needed and sent while that animal is chosen', () => {
  const ask = (values: object) => {
    const all = { ...start, ...values };
    const shown = shownAttributes(attributes, all).map(({ id }) => id);
    return { shown, isComplete: Boolean(isComplete(attributes, all)), sent: toInput(attributes, all) };
  };
  expect(ask({})).toEqual({ shown: ['animal', 'accessories'], isComplete: false, sent: [] });
  expect(ask({ animal: 'Cat' })).toMatchObject({ shown: ['animal', 'cat', 'accessories'], isComplete: false });
  expect(ask({ animal: 'Dog', cat: 'Persian', dog: 'Beagle', accessories: ['Bow', 'Hat'] })).toEqual({
    shown: ['animal', 'dog', 'accessories'],
    isComplete: true,
    sent: [
      { id: 'animal', optionIds: ['dog'] },
      { id: 'dog', optionIds: ['beagle'] },
      { id: 'accessories', optionIds: ['bow', 'hat'] },
    ],
  });
  expect(ask({ animal: 'Horse' })).toMatchObject({ isComplete: true });
});

test('a random pet has everything that is needed, and no more than there is', () => {
  const fields = [
    ...attributes,
    attribute('style', [], { isRequired: true }),
    attribute('emotion', ['Sad', 'Sad'], { maxSelections: 9, isRequired: true }),
    attribute('context', [], { maxSelections: 3, isRequired: true }),
  ];
  for (const random of [0, 0.5, 0.999]) {
    jest.spyOn(Math, 'random').mockImplementationOnce(() => random);
    const { accessories, ...values } = randomValues(fields);
    expect(values).toMatchObject({ cat: 'Persian', dog: 'Beagle', style: '', emotion: ['Sad'], context: [] });
    expect(new Set(accessories).size).toBe(accessories!.length);
    expect(accessories!.length).toBeLessThanOrEqual(2);
  }
});
