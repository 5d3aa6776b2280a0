test('entries are kept as text of that moment, whatever they hold', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const record: Record<string, unknown> = { amount: 10n ** 18n, cause: new Error('no gas') };
  record.self = record;
  const unwritable = {
    get value() {
      throw new Error('never');
    },
  };
  Console.error('[Wallet]', new Error('refused'), record, undefined);
  Console.error(unwritable);
  record.amount = 0n;

  const entry = Console.getLocalLogs().at(-1);
  expect(entry).toMatchObject({
    level: 'error',
    text: '[Wallet] Error: refused {"amount":"1000000000000000000","cause":"Error: no gas"} undefined',
  });
  expect(JSON.parse(JSON.stringify(entry))).toEqual(entry);
});
