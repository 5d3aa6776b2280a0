/*
 * Lets the player step the health that a pet shall get up or down, and order it. useHealUpAmount
 * supplies the amount and the bound that was met, while useCareOrder asks for the price of that
 * amount, closes the sheet and opens the checkout. The two are tied by `opening`, which the first
 * returns and the second takes, so they have to be called in this order. While a price is being
 * asked for, both step buttons are disabled, so the amount on display stays the one that was
 * ordered.
 */
import { StyleSheet, Text, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Divider } from '@/components/controls/Divider/Divider';
import { Icon } from '@/components/controls/Icon/Icon';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { HealthIndicator } from '@/components/pets/HealthIndicator/HealthIndicator';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import type { CareSheetProps } from './care';
import { PetLine } from './PetLine';
import { useCareOrder } from './useCareOrder';
import { FULL_HEALTH, useHealUpAmount } from './useHealUpAmount';

/** For a hungry pet: how much it shall get. */
export function ModalChooseAmountOfHealUp(props: CareSheetProps) {
  const { pet, isVisible, closeModal } = props;
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  // `limit` is empty until a bound is met, then 'MIN' or 'MAX'. It disables the button of that
  // direction, colors the label and is part of the text key, so another value would need its own
  // text under `errors`. `limitAmount` is the number filled into that text.
  const { amount, limit, limitAmount, opening, increase, decrease } = useHealUpAmount(pet.health, isVisible);
  // `opening` takes the place of the hook's own record of the sheet opening and closing: a price
  // counts only while the same object is still current. The amount at the time of the press goes
  // both into the price request and on to the checkout, so the two can't differ.
  const { isAsking, ask } = useCareOrder('healUp', props, opening);

  // The line at the bottom previews the health after the meal: 35 with +55 shows 90. The amount is
  // a whole number even where the health isn't, so 37.5 with +63 would come to 100.5; the cap at
  // FULL_HEALTH keeps the indicator within its range.
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={closeModal}
      label={t('detailedPet.health.healUpAmountChoose.title')}
      modalHeight={700}
      foot={
        <ButtonsBottom
          safe
          title={t('detailedPet.health.healUpAmountChoose.button')}
          loading={isAsking}
          loadingText={t('detailedPet.health.healUpAmountChoose.loading')}
          onPress={() => ask(amount)}
        />
      }
    >
      <View style={styles.content}>
        <BlockHeader
          title={t('detailedPet.health.healUpAmountChoose.title')}
          text={t('detailedPet.health.healUpAmountChoose.text')}
        />
        <View style={styles.box}>
          <View style={styles.stepper}>
            <Button
              type="outline"
              iconName="minus"
              aria-label="−"
              disabled={isAsking || limit === 'MIN'}
              onPress={decrease}
            />
            <View aria-live="polite" style={styles.amount}>
              <Text style={styles.number}>{`+${amount}`}</Text>
              <Icon name="health" size={32} />
            </View>
            <Button
              type="outline"
              iconName="plus"
              aria-label="+"
              disabled={isAsking || limit === 'MAX'}
              onPress={increase}
            />
          </View>
          <Text style={[styles.label, limit && styles.limit]}>
            {limit
              ? t(`detailedPet.health.healUpAmountChoose.errors.${limit}`, { amount: limitAmount })
              : t('detailedPet.health.healUpAmountChoose.label')}
          </Text>
        </View>
        <Divider />
        <PetLine pet={pet}>
          <HealthIndicator healthPercentage={Math.min(FULL_HEALTH, pet.health + amount)} />
        </PetLine>
      </View>
    </ModalBottom>
  );
}

/**
 * `limit` only carries a color and relies on standing after `label` in the style array, where the
 * later entry wins.
 */
const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    content: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingVertical: verticalScale(20) },
    box: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(16) },
    stepper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    amount: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
    number: { ...font({ size: 32, height: 40, weight: '800' }), color: text.primary },
    label: { ...font({ size: 13, height: 18 }), textAlign: 'center', color: text.secondary },
    limit: { color: text.critical },
  });
};
