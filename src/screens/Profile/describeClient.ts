import type { User } from '@/api/types';
import { getDeviceId } from '@/platform/deviceId';
import { getFullDeviceName, osName } from '@/utils/device';
import { appVersion, otaUpdateGroup } from '@/utils/env';

const UNKNOWN = '-';

/** What support asks every player for. */
export const describeClient = async ({ walletAddress, mainPet }: User) => ({
  appVersion,
  updateVersion: otaUpdateGroup,
  deviceId: (await getDeviceId()) || UNKNOWN,
  deviceModel: getFullDeviceName(),
  deviceOs: osName || UNKNOWN,
  ethAddress: walletAddress || UNKNOWN,
  mainPetId: mainPet?.id || UNKNOWN,
});
