import { toOptions } from './useMysteryBox';

test('a bundle can be chosen only where it can be paid', () => {
  const store = { token: 'STORE', productId: 'box' };
  const zlv = { token: 'ZLV', tokenAddress: '0x1', amountWei: '60' };
  const sold = [
    { id: 'a', count: 1, payments: [store, zlv] },
    { id: 'b', count: 2, payments: [store] },
  ];
  expect(toOptions(sold, {})).toEqual([{ id: 'a', count: 1, payments: [zlv] }]);
  const priced = { ...store, priceString: '€3.00' };
  expect(toOptions(sold, { box: '€3.00' }).map(({ payments }) => payments)).toEqual([[priced, zlv], [priced]]);
});
