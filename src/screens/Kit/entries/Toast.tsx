import { Button } from '@/components/controls/Button/Button';
import { BannerMysteryBox } from '@/components/dialogs/BannerMysteryBox/BannerMysteryBox';
import { useTexts } from '@/i18n/useTexts';
import {
  toastBannerMysteryBox,
  toastComingSoon,
  toastError,
  toastErrorUnknown,
  toastSuccess,
} from '@/providers/errors/toasts';
import { Sample } from '../Sample';

const tomorrow = new Date(Date.now() + 93_784_000).toISOString();

export default function Toasts() {
  const { t } = useTexts();
  return (
    <>
      <Sample name="functions" row>
        <Button size="md" title={t('general.errors.error.title')} onPress={() => toastErrorUnknown()} />
        <Button size="md" title={t('general.errors.ops.text1')} onPress={() => toastErrorUnknown('top')} />
        <Button
          size="md"
          title={t('errorBoundary.title')}
          onPress={() => toastError(undefined, t('errorBoundary.text'), 'bottom', 60_000)}
        />
        <Button
          size="md"
          title={t('general.success.title')}
          onPress={() => toastSuccess(undefined, t('ModalShareOrSave.saveSuccess'))}
        />
        <Button size="md" title={t('general.comingSoon')} onPress={() => toastComingSoon()} />
        <Button size="md" title={t('mysteryBoxes.title')} onPress={() => toastBannerMysteryBox({})} />
      </Sample>
      <Sample name="mystery box banner">
        <BannerMysteryBox />
        <BannerMysteryBox isComingSoon={{ time: tomorrow }} />
        <BannerMysteryBox isNotAvailable />
      </Sample>
    </>
  );
}
