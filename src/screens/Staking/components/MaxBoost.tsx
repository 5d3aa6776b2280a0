import Needle from '@assets/scenes/staking-boost.svg';
import Picture from '@assets/scenes/staking-max-boost.svg';
import { StyleSheet } from 'react-native';
import type { StakingPlanRequirement } from '@/api/types';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Icon } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

type Props = {
  requirement: StakingPlanRequirement;
  /** The player takes the amount. */
  onTake: (amount: string) => void;
};

/** Offers the amount that brings the plan's highest boost, while more would raise it. */
export function MaxBoost({ requirement: { plan, additionalZlvpAmountWeiStake: rest }, onTake }: Props) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const sheet = useVisibleHook();
  const amount = balanceFromWei(rest).valueLong;
  if (amount === '0') return null; // or less than a field takes
  const values = { amount, coin: Coin.zlvp, boost: plan.maxBoostRewardPercentage };
  const text = 'staking.coinsInputScreen.maxBoostModal';
  const { maxBoost, text: colors } = themePalettes[theme];
  const color = colors.completed; // that of `maxBoost` is too dark for the dark theme
  return (
    <>
      <Touchable onPress={sheet.open} style={[styles.chip, { backgroundColor: maxBoost.background }]}>
        <TypoText type="SUBHEAD_SMALL_BOLD" additionalStyles={[styles.offer, { color }]}>
          {t('staking.coinsInputScreen.maxBoost', values)}
        </TypoText>
        <Icon name="question" color={color} size={20} />
      </Touchable>
      <ExplanationSheet
        isVisible={sheet.isVisible}
        closeModal={sheet.close}
        modalHeight="99%"
        picture={<Picture />}
        title={t(`${text}.title`)}
        text={t(`${text}.text`)}
        buttons={
          <ButtonsBottom
            safe
            title={t(`${text}.button`)}
            onPress={() => {
              onTake(amount);
              sheet.close();
            }}
          />
        }
      >
        <CardFeatureInfo
          title={t(`${text}.deposit.title`, values)}
          text={t(`${text}.deposit.text`)}
          icon={<CoinIcon slug={Coin.zlvp} size={44} />}
        />
        <CardFeatureInfo title={t(`${text}.boost.title`, values)} text={t(`${text}.boost.text`)} icon={<Needle />} />
      </ExplanationSheet>
    </>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: scale(8),
    paddingHorizontal: scale(16),
    paddingVertical: verticalScale(8),
    borderRadius: 100,
  },
  offer: { flexShrink: 1, textAlign: 'center' },
});
