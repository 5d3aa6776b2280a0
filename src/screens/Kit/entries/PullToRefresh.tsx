import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { ProgressBar } from '@/components/controls/ProgressBar/ProgressBar';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { PullToRefresh } from '@/components/lists/PullToRefresh/PullToRefresh';
import { RankIcon, RanksSlugs } from '@/components/pets/RankIcon/RankIcon';
import { useTexts } from '@/i18n/useTexts';
import { stylesContainerWithBorderDefault, stylesRowAlign } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { wait } from '@/utils/delays';

const ROWS = Array.from({ length: 1000 }, (_, index) => ({ id: String(index), health: (index * 37) % 101 }));

/** A thousand rows like those of a collection, or none. */
export default function Lists() {
  const { t } = useTexts();
  const [refreshing, setRefreshing] = useState(false);
  const [isEmpty, setIsEmpty] = useState(false);
  return (
    <View style={{ height: 560 }}>
      <PullToRefresh
        renderData={isEmpty ? [] : ROWS}
        renderItem={({ item }) => <Row {...item} />}
        refreshing={refreshing}
        onRefresh={async () => {
          setRefreshing(true);
          await wait(2000);
          setRefreshing(false);
        }}
        HeaderComponent={<Button type="text" title={t('general.BUTTONS.clear')} onPress={() => setIsEmpty(!isEmpty)} />}
        EmptyComponent={
          <EmptyList
            emptyTitle={t('collectionsScreen.noCollectionsYet')}
            emptyText={t('collectionsScreen.noCollectionsYetInfo')}
          />
        }
      />
    </View>
  );
}

function Row({ id, health }: (typeof ROWS)[number]) {
  const { t } = useTexts();
  const { theme } = useTheme();
  return (
    <View style={[stylesContainerWithBorderDefault(theme), { gap: 8, marginBottom: 12 }]}>
      <View style={[stylesRowAlign(), { gap: 12 }]}>
        <RankIcon slug={RanksSlugs[Number(id) % RanksSlugs.length]} size={40} />
        <View style={{ flex: 1 }}>
          <TypoText type="SUBHEAD_BIG_BOLD">Miso {id}</TypoText>
          <TypoText type="BODY_SMALL">{t('general.KEYS.numberAndHealth', { health })}</TypoText>
        </View>
        <CoinIcon slug="ZLV" />
        <Button size="md" aria-label={t('collectionsScreen.feed')} iconName="feed" />
      </View>
      <ProgressBar aria-label={t('detailedPet.health.title')} amount={health} maxAmount={100} />
    </View>
  );
}
