import { useApolloClient } from '@apollo/client/react';
import { GET_GAME_MAINTENANCE_INFO } from '@/api/documents/config';
import { useTexts } from '@/i18n/useTexts';
import { usePoll } from '@/providers/loaders/usePoll';
import { useApollo } from '@/providers/ZlvApolloProvider/ZlvApolloProvider';
import { OverlayModal } from './OverlayModal';

export function GameMaintenanceState() {
  const { t } = useTexts();
  const { isGameMaintenanceModal, setIsGameMaintenanceModal } = useApollo();
  const client = useApolloClient();
  usePoll(true, () => client.query({ query: GET_GAME_MAINTENANCE_INFO, fetchPolicy: 'no-cache' }));
  return (
    <OverlayModal
      isVisible={isGameMaintenanceModal}
      animation="maintenance"
      titleText={t('AppState.GameMaintenanceState.title')}
      infoText={t('AppState.GameMaintenanceState.text')}
      firstButtonText={t('AppState.GameMaintenanceState.button')}
      onFirstButtonClick={() => setIsGameMaintenanceModal(false)}
    />
  );
}
