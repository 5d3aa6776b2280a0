import { avatarOf } from './Avatar';

test.each([
  ['5b5c5d5', 'orange'], // 20: divisible by 5 comes first
  ['84', 'green'], // 12: then by 4
  ['9', 'yellow'],
  ['a1-b2-c3', 'yellow'], // only digits count
  ['77', 'blue'],
  ['7', 'purple'],
  ['abc', 'orange'],
  [undefined, 'orange'],
])('the player %s has the face %s', (id, face) => expect(avatarOf(id)).toBe(face));
