import DailyUsage from '@assets/scenes/ai-daily-usage.svg';
import Picture from '@assets/scenes/ai-info.svg';
import LoadHigh from '@assets/scenes/ai-load-high.svg';
import LoadLow from '@assets/scenes/ai-load-low.svg';
import LoadMedium from '@assets/scenes/ai-load-medium.svg';
import LoadOverloaded from '@assets/scenes/ai-load-overloaded.svg';
import SystemUsage from '@assets/scenes/ai-system-usage.svg';
import { StyleSheet, Text, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import type { AIInfo } from '@/hooks/useAIInfo';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { renderListLengthMax } from '@/utils/numbers';

const loads = { low: LoadLow, medium: LoadMedium, high: LoadHigh, overloaded: LoadOverloaded };

type Props = Pick<AIInfo, 'usagesLeft' | 'currentSystemLoad' | 'aiQuota'> & {
  isVisible: boolean;
  onClose: () => void;
  /** Tells how many pictures the player may still have drawn. */
  withOwnUsage?: boolean;
};

/** Tells why the server can't draw pets without end. */
export function ModalAiInfo({
  isVisible,
  onClose,
  withOwnUsage = false,
  usagesLeft,
  currentSystemLoad = 'low',
  aiQuota,
}: Props) {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  const most = aiQuota?.maxDailyUserUsage ?? 0;
  const used = most - (usagesLeft ?? most);
  const Load = loads[currentSystemLoad];
  return (
    <ModalBottom isVisible={isVisible} onClose={onClose} label={t('aiQuoteInfo.modalInfo.title')} modalHeight="96%">
      <View style={styles.content}>
        <BlockHeader
          type="emptyState"
          emptyStateIcon={<Picture width={215} height={180} />}
          title={t('aiQuoteInfo.modalInfo.title')}
          text={t('aiQuoteInfo.modalInfo.text')}
        />
        {withOwnUsage && (
          <CardFeatureInfo text={t('aiQuoteInfo.modalInfo.dailyText', { amount: most })} icon={<DailyUsage />}>
            <Text style={themed.title}>
              {t('aiQuoteInfo.modalInfo.daily')}
              <Text style={!usagesLeft && themed.none}>{renderListLengthMax(used, most)}</Text>
            </Text>
          </CardFeatureInfo>
        )}
        <CardFeatureInfo
          title={t('aiQuoteInfo.modalInfo.systemLoad', { load: t(`aiQuoteInfo.modalInfo.load.${currentSystemLoad}`) })}
          text={t('aiQuoteInfo.modalInfo.systemLoadText')}
          icon={<Load />}
        />
        <CardFeatureInfo
          title={t('aiQuoteInfo.modalInfo.systemUsage', { percentage: aiQuota?.dailySystemUsagePercentage ?? 0 })}
          text={t('aiQuoteInfo.modalInfo.systemUsageText')}
          icon={<SystemUsage />}
        />
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(16), paddingHorizontal: scale(20), paddingVertical: verticalScale(20) },
});

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    title: { ...font({ size: 16, height: 24, weight: '700' }), color: text.primary },
    none: { color: text.danger },
  });
};
