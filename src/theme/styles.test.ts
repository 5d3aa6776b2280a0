/*
 * Checks short and long colours, shares and percentages, and that a colour's own alpha digits are
 * ignored.
 */
import { convertHexToRGBA } from './styles';

test.each([
  ['#fff', 0.9, 'rgba(255,255,255,0.9)'],
  ['#1F222E', 70, 'rgba(31,34,46,0.7)'],
  ['#40BF95', undefined, 'rgba(64,191,149,1)'],
  ['#AF6A6A33', 0, 'rgba(175,106,106,0)'],
])('%s with an opacity of %p is %s', (hex, alpha, color) => {
  expect(convertHexToRGBA(hex, alpha)).toBe(color);
});
