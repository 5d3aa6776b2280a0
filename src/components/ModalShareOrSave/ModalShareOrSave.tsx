import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCard } from '@/components/ButtonCard/ButtonCard';
import { ModalBottom } from '@/components/ModalBottom/ModalBottom';
import { useTexts } from '@/i18n/useTexts';
import { toastSuccess } from '@/providers/toasts';
import { scale } from '@/theme/scaling';
import { waitForShare } from '@/utils/delays';
import { isWeb } from '@/utils/env';

type Props = {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  /** Rejects when nothing was saved. */
  handleSaveToCameraRoll: () => Promise<unknown>;
  handleShare: () => Promise<unknown>;
  /** Draws what stands between the player and the photo library. */
  renderPermissions?: (save: () => unknown) => ReactNode;
  children?: ReactNode;
};

type Action = 'save' | 'share';

/** Keeps a picture, or passes it on. */
export function ModalShareOrSave({
  isVisible,
  setIsVisible,
  handleSaveToCameraRoll,
  handleShare,
  renderPermissions,
  children,
}: Props) {
  const { t } = useTexts();
  const [busy, setBusy] = useState<Partial<Record<Action, boolean>>>({});

  const log = (failure: unknown) => Console.error('[ModalShareOrSave]', failure);

  const run = async (action: Action, act: () => Promise<unknown>, onDone?: () => void) => {
    setBusy(others => ({ ...others, [action]: true }));
    await waitForShare();
    await act().then(onDone, log);
    setBusy(others => ({ ...others, [action]: false }));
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
            iconName="download"
            title={t('ModalShareOrSave.save')}
            debouncedPress
            loading={busy.save}
            loadingText={t('ModalShareOrSave.loading')}
            onPress={() =>
              run('save', handleSaveToCameraRoll, () =>
                toastSuccess(undefined, t('ModalShareOrSave.saveSuccess'), 'top'),
              )
            }
          />
        )}
        <ButtonCard
          iconName="share"
          title={t('ModalShareOrSave.share')}
          debouncedPress
          loading={busy.share}
          loadingText={t('ModalShareOrSave.loading')}
          onPress={() => run('share', handleShare)}
        />
      </View>
      {renderPermissions?.(() => handleSaveToCameraRoll().catch(log))}
      {children}
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: scale(12) } });
