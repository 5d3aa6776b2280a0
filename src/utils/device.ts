import * as Device from 'expo-device';

/** Empty when unknown. */
export const osName = Device.osName ?? '';

export const getFullDeviceName = (): string =>
  [Device.modelName ?? '', Device.deviceName, Device.deviceYearClass].filter(Boolean).join(' ');
