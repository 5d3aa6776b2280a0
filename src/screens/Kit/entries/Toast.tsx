import { Button } from '@/components/controls/Button/Button';
import { BannerMysteryBox } from '@/components/dialogs/BannerMysteryBox/BannerMysteryBox';
import {
  toastBannerMysteryBox,
  toastComingSoon,
  toastError,
  toastErrorUnknown,
  toastSuccess,
} from '@/providers/errors/toasts';
import { Sample } from '../Sample';

const LONG =
  'Не удалось завершить операцию, потому что сервер сейчас недоступен. Проверьте соединение с интернетом и попробуйте ещё раз через несколько минут. Если ошибка повторится, напишите в службу поддержки, и мы обязательно поможем вам разобраться.';

const tomorrow = new Date(Date.now() + 93_784_000).toISOString();

export default function Toasts() {
  return (
    <>
      <Sample name="functions" row>
        <Button size="md" title="Error" onPress={() => toastErrorUnknown()} />
        <Button size="md" title="Top" onPress={() => toastErrorUnknown('top')} />
        <Button size="md" title="Long" onPress={() => toastError(undefined, LONG, 'bottom', 60_000)} />
        <Button size="md" title="Success" onPress={() => toastSuccess(undefined, 'Saved')} />
        <Button size="md" title="Soon" onPress={() => toastComingSoon()} />
        <Button size="md" title="Banner" onPress={() => toastBannerMysteryBox({})} />
      </Sample>
      <Sample name="mystery box banner">
        <BannerMysteryBox />
        <BannerMysteryBox isComingSoon={{ time: tomorrow }} />
        <BannerMysteryBox isNotAvailable />
      </Sample>
    </>
  );
}
