import { ApolloLink } from '@apollo/client/link';
import { Platform } from 'react-native';
import { defer, mergeMap } from 'rxjs';
import { loadSessionTokenFromStorage } from '@/api/session';
import { getLanguage, i18n } from '@/i18n/i18n';
import { getDeviceId } from '@/platform/deviceId';
import { getFullDeviceName } from '@/utils/device';
import { appVersion, otaUpdateGroup, packageName } from '@/utils/env';

const API_VERSION = '29.0.0';

/** People name their phones in any script; a header holds ASCII only. */
const ascii = (text: string) => text.replace(/[^\x20-\x7e]/g, '?');

async function readHeaders(given?: string) {
  const deviceId = await getDeviceId();
  const token = given ?? (await loadSessionTokenFromStorage());
  const language = await getLanguage().catch(() => i18n.locale || 'en');
  return {
    'x-locale': language.toUpperCase(),
    'x-api-version': API_VERSION,
    'x-platform': Platform.OS,
    ...(deviceId && { 'x-device-id': deviceId }),
    'x-app-version': appVersion,
    'x-ota-update-group': otaUpdateGroup,
    'x-device-name': ascii(getFullDeviceName()),
    ...(packageName && { 'x-package-name': packageName }),
    authorization: token ? `Bearer ${token}` : '',
  };
}

/**
 * Tells the server which app, device, language and session a request comes from. The context can name a `session` that
 * isn't the player's yet.
 */
export const headers = new ApolloLink((operation, forward) =>
  defer(() => readHeaders(operation.getContext().session)).pipe(
    mergeMap(ours => {
      const name = operation.operationName;
      Console.log(
        '[ApolloClient]',
        'x-app-version=',
        appVersion,
        'x-platform=',
        Platform.OS,
        'x-api-version=',
        API_VERSION,
        'operation=',
        name,
      );
      operation.setContext(({ headers: given }) => ({ headers: { ...given, ...ours } }));
      return forward(operation);
    }),
  ),
);
