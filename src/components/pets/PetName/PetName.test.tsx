/*
 * Types texts into PetName and checks what the field then shows. Form holds the name and the error
 * as a real screen would, so a refused text falls back to the last accepted one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { PetName } from './PetName';

function Form() {
  const [name, setName] = useState<string | null>(null);
  const [error, setError] = useState<string>();
  return <PetName name={name} setName={setName} isNameError={error} setError={setError} />;
}

const type = (text: string) => act(async () => fireEvent.changeText(screen.getByLabelText('Name'), text));

test('the field takes what can be part of a name, and tells why it refuses the rest', async () => {
  await render(<Form />);
  await type('Rex');
  // Each text here must leave Rex in place. The first has 22 characters and still reaches the
  // handler, since fireEvent doesn't apply maxLength.
  for (const [text, error] of [
    ['Rex the Magnificent Me', /longer than 20/],
    [' Rex', /Space can not be the first/],
    ['Rex  I', /double spaces/],
    ['Rex 1-', /numbers/],
    ['Rex-', /special characters/],
    ['Rex„', /from A to Z/],
    ["Rex'", /from A to Z/],
    ['Рекс', /from A to Z/],
  ] as const) {
    await type(text);
    expect(screen.getByText(error)).toBeOnTheScreen();
    expect(screen.getByLabelText('Name')).toHaveProp('value', 'Rex');
  }
  for (const [text, isShort] of [
    ['R', true],
    ['R ', true],
    ['Al ', false],
    ['', true],
  ] as const) {
    // These are taken though some are short: the trimmed length counts, 1 for 'R ' and 2 for 'Al
    // '.
    await type(text);
    expect(screen.getByLabelText('Name')).toHaveProp('value', text);
    expect(screen.queryByText(/shorter than 2/) !== null).toBe(isShort);
    expect(screen.queryByText(/can not contain|only/)).toBeNull();
  }
});
