test.each([
  ['Linux; Android 10; K', 'Android', 'K'],
  ['Linux; Android 14; Pixel 7 Build/AP2A.240905.003; wv', 'Android', 'Pixel 7'],
  ['iPhone; CPU iPhone OS 18_5 like Mac OS X', 'iOS', 'iPhone'],
  ['Macintosh; Intel Mac OS X 10_15_7', 'Mac OS', 'Macintosh'],
  ['Windows NT 10.0; Win64; x64', 'Windows', ''],
  ['X11; Linux x86_64', 'Linux', ''],
])('a browser on "%s" runs on %s', (platform, osName, deviceName) => {
  jest.spyOn(navigator, 'userAgent', 'get').mockReturnValue(`Mozilla/5.0 (${platform}) AppleWebKit/537.36`);
  jest.isolateModules(() => {
    const device = require('./device.web') as typeof import('./device.web');
    expect([device.osName, device.getFullDeviceName()]).toEqual([osName, deviceName]);
  });
});
