import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCard } from '@/components/controls/ButtonCard/ButtonCard';
import { ICON_NAMES } from '@/components/controls/Icon/Icon';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useLoadingHook } from '@/hooks/useLoadingHook';
import { useTexts } from '@/i18n/useTexts';
import { toastSuccess } from '@/providers/errors/toasts';
import { scale } from '@/theme/scaling';
import { waitForShare } from '@/utils/delays';
import { isWeb } from '@/utils/env';

type Props = {
  isVisible: boolean;
  setIsVisible: (value: boolean) => void;
  handleSaveToCameraRoll: () => Promise<unknown>;
  handleShare: () => Promise<unknown>;
  /** The dialogs about a refused photo library, which may try again. */
  renderPermissions: (retry: () => Promise<unknown>) => ReactNode;
  children?: ReactNode;
};

const log = (failure: unknown) => Console.error('[ModalShareOrSave]', failure);

/** Offers to keep a picture or to pass it on. */
export function ModalShareOrSave({
  isVisible,
  setIsVisible,
  handleSaveToCameraRoll,
  handleShare,
  renderPermissions,
  children,
}: Props) {
  const { t } = useTexts();
  const saving = useLoadingHook();
  const sharing = useLoadingHook();

  const run = ({ startLoading, stopLoading }: typeof saving, action: () => Promise<unknown>) => {
    startLoading();
    return waitForShare().then(action).catch(log).finally(stopLoading);
  };
  const save = async () => {
    await handleSaveToCameraRoll();
    toastSuccess(undefined, t('ModalShareOrSave.saveSuccess'), 'top');
  };

  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={() => setIsVisible(false)}
      modalHeight={400}
      titleText={t('ModalShareOrSave.title')}
      additionalText={t('ModalShareOrSave.text')}
    >
      <View style={styles.row}>
        {!isWeb && (
          <ButtonCard
            iconName={ICON_NAMES.DOWNLOAD}
            title={t('ModalShareOrSave.save')}
            onPress={() => run(saving, save)}
            debouncedPress
            loading={saving.isLoading}
            loadingText={t('ModalShareOrSave.loading')}
          />
        )}
        <ButtonCard
          iconName={ICON_NAMES.SHARE}
          title={t('ModalShareOrSave.share')}
          onPress={() => run(sharing, handleShare)}
          debouncedPress
          loading={sharing.isLoading}
          loadingText={t('ModalShareOrSave.loading')}
        />
      </View>
      {renderPermissions(() => handleSaveToCameraRoll().catch(log))}
      {children}
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: scale(12) } });
