import type { Text2ImageAttribute } from '@/api/types';

/** The names of the chosen options by the attribute's id: a list where the player may choose several. */
export type Text2ImageFormValues = Record<string, string | string[]>;

/** A breed is asked for while its animal is chosen. */
const BREEDS = ['cat', 'dog'];

const isList = ({ maxSelections }: Text2ImageAttribute) => maxSelections > 1;

export const startValues = (attributes: Text2ImageAttribute[]): Text2ImageFormValues =>
  Object.fromEntries(attributes.map(attribute => [attribute.id, isList(attribute) ? [] : '']));

const optionId = ({ options }: Text2ImageAttribute, name: unknown) => options.find(option => option.name === name)?.id;

/** What the player is asked for, which depends on the chosen animal. */
export function shownAttributes(attributes: Text2ImageAttribute[], values: Text2ImageFormValues) {
  const animal = attributes.find(({ id }) => id === 'animal');
  const animalId = animal && optionId(animal, values.animal);
  return attributes.filter(({ id }) => !BREEDS.includes(id) || id === animalId);
}

export const isComplete = (attributes: Text2ImageAttribute[], values: Text2ImageFormValues) =>
  shownAttributes(attributes, values).every(({ id, isRequired }) => !isRequired || values[id]?.length);

/** The choices as the server takes them. */
export const toInput = (attributes: Text2ImageAttribute[], values: Text2ImageFormValues) =>
  shownAttributes(attributes, values).flatMap(attribute => {
    const names = [values[attribute.id] || []].flat();
    const optionIds = names.flatMap(name => optionId(attribute, name) ?? []);
    return names.length ? [{ id: attribute.id, optionIds }] : [];
  });

const below = (limit: number) => Math.floor(Math.random() * limit);

function randomValue(attribute: Text2ImageAttribute) {
  const names = attribute.options.map(({ name }) => name);
  const pick = () => names[below(names.length)] ?? '';
  if (!isList(attribute)) return pick();
  const most = Math.min(attribute.maxSelections, new Set(names).size);
  const least = Math.min(attribute.isRequired ? 1 : 0, most);
  const count = least + below(most - least + 1);
  const chosen = new Set<string>();
  while (chosen.size < count) chosen.add(pick());
  return [...chosen];
}

export const randomValues = (attributes: Text2ImageAttribute[]): Text2ImageFormValues =>
  Object.fromEntries(attributes.map(attribute => [attribute.id, randomValue(attribute)]));
