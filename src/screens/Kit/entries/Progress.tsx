import { useState } from 'react';
import { Button } from '@/components/controls/Button/Button';
import { FlowStepIndicator } from '@/components/controls/FlowStepIndicator/FlowStepIndicator';
import type { Fill } from '@/components/controls/FlowStepIndicator/stages';
import { ProgressBar } from '@/components/controls/ProgressBar/ProgressBar';
import { SeekBar } from '@/components/controls/SeekBar/SeekBar';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

export default function Progress() {
  const { t } = useTexts();
  const [stageFill, setStageFill] = useState<Fill>('0%');
  const [share, setShare] = useState(20);
  return (
    <>
      <Sample name="progress">
        <ProgressBar aria-label={t('detailedPet.health.title')} amount={0} maxAmount={0} />
        <ProgressBar aria-label={t('detailedPet.health.title')} amount={1} maxAmount={10} />
        <ProgressBar aria-label={t('detailedPet.health.title')} amount={3} maxAmount={10} />
        <ProgressBar aria-label={t('detailedPet.health.title')} amount={5} maxAmount={10} />
        <ProgressBar aria-label={t('detailedPet.health.title')} amount={12} maxAmount={10} />
        <ProgressBar aria-label={t('detailedPet.health.title')} amount={4} maxAmount={5} progressColor="#8099FF" />
      </Sample>
      <Sample name="steps">
        <FlowStepIndicator flow="MINT_PET" stage="STEP_TWO" stageFill="25%" />
        <FlowStepIndicator flow="STAKING" stage="STEP_FOUR" isDynamicStageFill={false} />
        <FlowStepIndicator flow="MARKETPLACE_CREATE_ORDER" stage="STEP_ONE" stageFill={stageFill} />
        <Button
          size="md"
          title={t('general.next')}
          onPress={() => setStageFill(before => (before === '0%' ? '100%' : '0%'))}
        />
      </Sample>
      <Sample name="slider">
        <SeekBar aria-label={t('charity.dailyDonation')} min={1} max={100} percents={share} onChange={setShare} />
      </Sample>
    </>
  );
}
