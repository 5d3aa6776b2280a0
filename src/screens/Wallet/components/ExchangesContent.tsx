/*
 * Loads the exchanges and shows each as a card that opens the exchange's page. The result passes
 * through a fixed row of cases: failed, still loading, nothing left after the filter, and finally
 * the list. The coin narrows the list on the device and isn't part of the query, so every caller
 * asks for the same record.
 */
import { StyleSheet, Text, View } from 'react-native';
import { GET_EXCHANGES } from '@/api/documents/wallet';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { Icon } from '@/components/controls/Icon/Icon';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useTexts } from '@/i18n/useTexts';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { useRecord } from '@/providers/loaders/useRecord';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import type { Coin } from '@/utils/coins';

/** The exchanges that trade a coin, or all of them. */
export function ExchangesContent({ coin }: { coin?: Coin }) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  // With cache-first an answer already in the cache is used without asking the network. The empty
  // variables are the same for any coin, so one cached answer serves them all.
  const { data, isFailed, reload } = useRecord(GET_EXCHANGES, {}, { fetchPolicy: 'cache-first' });
  // Failure is tested before missing data, because a failed first load has no data either and
  // would otherwise show the loader without end.
  if (isFailed) return <LoadFailed onRetry={reload} />;
  if (!data) return <LoadingComponent />;
  // Without a coin everything passes. With Coin.zlv, an exchange with the tokens zlv and bnb stays
  // and one with only bnb drops out.
  const exchanges = data.exchanges.filter(({ tokens }) => !coin || tokens.includes(coin));
  // This covers both an empty answer and a filter that left nothing; the player sees the same text
  // for either.
  if (exchanges.length === 0) return <EmptyList emptyTitle={t('general.comingSoon')} />;
  // The whole card is the link, so the word and the icon at its end have no press handler of their
  // own. Tokens serve as keys inside a card, which requires that an exchange names each token
  // once.
  return (
    <View style={styles.list}>
      {exchanges.map(({ id, name, url, iconUrl, tokens }) => (
        <Touchable key={id} role="link" onPress={() => openUrlOrShowError(url)} style={styles.card}>
          <CacheImage source={iconUrl} style={styles.logo} />
          <View style={styles.texts}>
            <Text style={styles.name}>{name}</Text>
            <View style={styles.tokens}>
              <Text style={styles.text}>{t('wallet.available')} </Text>
              {tokens.map(token => (
                <View key={token} style={styles.token}>
                  <CoinIcon slug={token} size={16} />
                  <Text style={styles.text}>{token}</Text>
                </View>
              ))}
            </View>
          </View>
          <Text style={styles.view}>{t('wallet.view')}</Text>
          <Icon name="explore" size={16} color="green" />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Kept outside the component, so useThemedStyles gets the same function on each render.
 */
const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  // The shared border style is spread first so that the card's own direction, alignment and gap
  // win. The logo's radius of 16 is half its side of 32, which makes it round, and the flexible
  // texts push the link to the right edge.
  return StyleSheet.create({
    list: { gap: verticalScale(12) },
    card: {
      ...stylesContainerWithBorderDefault(theme),
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(8),
    },
    logo: { width: 32, height: 32, borderRadius: 16 },
    texts: { flex: 1, gap: verticalScale(4) },
    name: { ...font({ size: 15, height: 22, weight: '700' }), color: text.primary },
    tokens: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scale(4) },
    token: { flexDirection: 'row', alignItems: 'center', gap: 2 },
    text: { ...font({ size: 12, height: 16 }), color: text.secondary },
    view: { ...font({ size: 14, height: 20, weight: '600' }), color: text.accent },
  });
};
