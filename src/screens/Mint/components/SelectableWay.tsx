import Imagination from '@assets/scenes/mint-way-imagination.svg';
import Photo from '@assets/scenes/mint-way-photo.svg';
import { StyleSheet, Text, View } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { SelectableCard } from '@/components/controls/SelectableCard/SelectableCard';
import { ModalAiInfo } from '@/components/pets/ModalAiInfo/ModalAiInfo';
import type { AIInfo } from '@/hooks/useAIInfo';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import type { MintWay } from '@/providers/MintProvider/mintState';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

export const NFT_GENERATION_OPTIONS = [
  {
    id: 'PHOTO',
    title: 'nftSelectGeneration.nftFromPhoto',
    text: 'nftSelectGeneration.nftFromPhotoText',
    Icon: Photo,
  },
  {
    id: 'IMAGINATION',
    title: 'nftSelectGeneration.nftFromImagination',
    text: 'nftSelectGeneration.nftFromImaginationText',
    Icon: Imagination,
  },
] as const satisfies { id: MintWay; [key: string]: unknown }[];

const isOverloaded = ({ dailySystemLoad, currentSystemLoad }: AIInfo) =>
  dailySystemLoad === 'overloaded' || currentSystemLoad === 'overloaded';

/** No picture can be drawn now: the player has had all of today's, or the server is too busy. */
export const isImaginationOff = (aiInfo: AIInfo) => aiInfo.usagesLeft === 0 || isOverloaded(aiInfo);

type Props = {
  option: (typeof NFT_GENERATION_OPTIONS)[number];
  selectedOption: MintWay | undefined;
  onPress: (way: MintWay) => void;
  aiInfo: AIInfo;
};

export function SelectableWay({ option, selectedOption, onPress, aiInfo }: Props) {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  const { isSmallLayout } = useDimensions();
  const info = useVisibleHook();
  const { id, title, text, Icon } = option;
  const hasAlert = id === 'IMAGINATION';
  const isOff = hasAlert && isImaginationOff(aiInfo);
  return (
    <View>
      <SelectableCard
        aria-label={t(title)}
        isSelected={!isOff && selectedOption === id}
        disabled={isOff}
        onPress={() => onPress(id)}
        style={styles.card}
      >
        <Icon width={PICTURE} height={PICTURE} />
        <View style={[styles.texts, hasAlert && styles.underAlert]}>
          <Text style={themed.title}>{t(title)}</Text>
          <Text style={themed.text}>{t(text)}</Text>
        </View>
      </SelectableCard>
      {hasAlert && (
        <>
          <AlertCard
            type={isOff ? 'exclamation' : 'warning'}
            text={
              isOverloaded(aiInfo)
                ? t('aiQuoteInfo.alertCard.overload.title')
                : t('aiQuoteInfo.alertCard.dailyAttempts.title', { attempts: aiInfo.usagesLeft ?? '…' })
            }
            iconSize={16}
            onPress={info.open}
            containerStyle={[styles.alert, isSmallLayout && styles.fromEdge]}
          />
          <ModalAiInfo {...aiInfo} withOwnUsage isVisible={info.isVisible} onClose={info.close} />
        </>
      )}
    </View>
  );
}

const PICTURE = 64;
const INSIDE = scale(16);
const ALERT = verticalScale(32);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: INSIDE },
  texts: { flex: 1, gap: verticalScale(4) },
  underAlert: { paddingTop: ALERT + verticalScale(8) },
  alert: {
    position: 'absolute',
    top: INSIDE,
    left: 2 * INSIDE + PICTURE + 1,
    height: ALERT,
    paddingVertical: 0,
    borderRadius: 100,
  },
  fromEdge: { left: INSIDE }, // above the picture, or its line would break
});

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    title: { ...font({ size: 16, height: 24, weight: '700' }), color: text.primary },
    text: { ...font({ size: 13, height: 18 }), color: text.secondary },
  });
};
