import { signInReturn } from './signInReturn.web';

test.each([
  ['/Marketplace?page=2&s=token', { session: 'token', page: '/Marketplace' }, '/Marketplace?page=2'],
  ['//evil.example/Login?s=token', { session: 'token', page: '/evil.example/Login' }, '/evil.example/Login'],
  ['/Marketplace?s=', undefined, '/Marketplace'],
])('%s hands its session to a page of this site, once, and leaves no trace of it', (address, handed, left) => {
  history.replaceState(null, '', location.origin + address);
  signInReturn.read();
  expect(signInReturn.takeHanded()).toEqual(handed);
  expect(signInReturn.takeHanded()).toBeUndefined();
  expect(location.href).toBe(location.origin + left);
});
