import { useEffect } from 'react';
import { Button } from '@/components/controls/Button/Button';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { Placeholder } from '@/components/controls/Placeholder/Placeholder';
import { ThemedSpinner } from '@/components/controls/ThemedSpinner/ThemedSpinner';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

export default function Loading() {
  const { t } = useTexts();
  const short = useVisibleHook();
  const long = useVisibleHook();
  const { isVisible, close } = short;
  useEffect(() => {
    if (isVisible) setTimeout(close, 3000);
  }, [isVisible, close]);
  return (
    <>
      <Sample name="inline">
        <LoadingComponent />
        <LoadingComponent text={t('wallet.rewards.claimLoading')} />
      </Sample>
      <Sample name="spinner" row>
        <ThemedSpinner loading />
        <ThemedSpinner loading size="large" />
      </Sample>
      <Sample name="places of blocks that fill in by themselves">
        <Placeholder height={96} />
        <Placeholder width="60%" height={20} radius={10} />
        <Placeholder width={40} height={40} radius={20} />
      </Sample>
      <Sample name="busy dialogs" row>
        <Button size="md" title={t('general.continue')} onPress={short.open} />
        <Button size="md" title={t('wallet.rewards.claimButton')} onPress={long.open} />
      </Sample>
      <ModalLoader isVisible={isVisible} timeout={0} />
      <ModalLoader
        isVisible={long.isVisible}
        timeout={1000}
        text={t('wallet.rewards.claimLoading')}
        setIsVisible={long.setIsVisible}
      />
    </>
  );
}
