import { type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { HeartIcon } from '@/components/controls/HeartIcon/HeartIcon';
import { Icon, ICON_NAMES } from '@/components/controls/Icon/Icon';
import { StarIcon } from '@/components/controls/StarIcon/StarIcon';
import { CustomHorizontalModal } from '@/components/dialogs/CustomHorizontalModal/CustomHorizontalModal';
import { P2E_CONFIG } from '@/components/frame/UnityWrapper/runnerGame';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import type { RunState } from '../createRun';

const SIZE = 28;

type Props = {
  isVisible: boolean;
  modalStatus: RunState['gameState'];
  isPractice: boolean;
  gameData: RunState['gameData'];
  onAccept: () => unknown;
  onDismiss: () => unknown;
};

/** What a run has come to when it is paused or over. */
export function GameModal({ isVisible, modalStatus, isPractice, gameData, onAccept, onDismiss }: Props) {
  const { t } = useTexts();
  const { points, lives, collectedFruits } = gameData;
  const texts = `playToEarn.modals.${modalStatus}` as const;
  // Practice knows neither a task nor energy.
  const title = isPractice && modalStatus === 'win' ? 'playToEarn.modals.loose.title' : (`${texts}.title` as const);
  const text = isPractice ? 'playToEarn.welcomeSlides.energyAgainText' : (`${texts}.text` as const);
  return (
    <CustomHorizontalModal
      isVisible={isVisible}
      titleText={t(title)}
      infoText={t(text)}
      firstButtonText={t(`${texts}.accept`)}
      onFirstButtonClick={onAccept}
      secondButtonText={t(`${texts}.cancel`)}
      onSecondButtonClick={onDismiss}
    >
      <View style={styles.tiles}>
        <InfoContainer icon={<StarIcon size={SIZE} />} text={points} description={t('playToEarn.modals.score')} />
        <InfoContainer
          icon={<HeartIcon size={SIZE} isActive />}
          text={`${Math.max(lives, 0)} / ${P2E_CONFIG.lives}`}
          description={t('playToEarn.modals.savedLives')}
        />
        <InfoContainer
          icon={<Icon name={ICON_NAMES.FRUIT} size={SIZE} />}
          text={collectedFruits}
          description={t('playToEarn.modals.fruitCollected')}
        />
      </View>
    </CustomHorizontalModal>
  );
}

function InfoContainer({ icon, text, description }: { icon: ReactNode; text: string | number; description: string }) {
  const styles = useThemedStyles(createTileStyles);
  return (
    <View style={styles.tile}>
      {icon}
      <Text style={styles.text}>{text}</Text>
      <Text style={styles.description}>{description}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // Of a width with fractions, the dialog cuts the last border away.
  tiles: { flexDirection: 'row', gap: scale(8), marginTop: verticalScale(16), paddingHorizontal: 1 },
});

const createTileStyles = (theme: ThemeName) => {
  const { border, text } = themePalettes[theme];
  return StyleSheet.create({
    tile: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: scale(8),
      borderWidth: 1,
      borderColor: border.primary,
      borderRadius: moderateScale(12),
    },
    text: { ...font({ size: 16, height: 24, weight: '700' }), color: text.primary },
    description: { ...font({ size: 13, height: 18, weight: '400' }), color: text.secondary, textAlign: 'center' },
  });
};
