import { combineOptions } from './combineOptions';

const VZLVP = (amountWei: string) => ({ token: 'VZLVP', tokenAddress: null, amountWei });
const BONUS = (amountWei: string) => ({ token: 'BONUS', amountWei });
const ZLV = (amountWei: string) => ({ token: 'ZLV', tokenAddress: '0x1', amountWei });

test.each([
  ['no pet', [], []],
  ['one pet: all its options', [[VZLVP('10'), ZLV('20')]], [VZLVP('10'), ZLV('20')]],
  [
    'two pets: the sum, from balances only',
    [
      [ZLV('20'), VZLVP('10')],
      [VZLVP('15'), ZLV('25')],
    ],
    [VZLVP('25')],
  ],
  ['a balance that one pet lacks', [[VZLVP('10'), BONUS('1')], [VZLVP('15')], [VZLVP('1'), BONUS('1')]], [VZLVP('26')]],
  [
    'amounts beyond what a number holds',
    [[VZLVP('9007199254740993000000000000000000001')], [VZLVP('1')]],
    [VZLVP('9007199254740993000000000000000000002')],
  ],
])('%s', (_, options, combined) => expect(combineOptions(options)).toEqual(combined));
