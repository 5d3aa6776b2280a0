import { useState } from 'react';
import { View } from 'react-native';
import { moderationRejectReasonsStatuses } from '@/api/enums';
import type { SocialTask, SocialTaskConfig } from '@/api/types';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { Animation } from '@/components/controls/Animation/Animation';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Tooltip } from '@/components/controls/Tooltip/Tooltip';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { ButtonKnowledgeBase } from '@/components/frame/ButtonKnowledgeBase/ButtonKnowledgeBase';
import { useHasPassed } from '@/hooks/useCountdown';
import { useTexts } from '@/i18n/useTexts';
import { Links } from '@/navigation/links';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { shareLook } from '../taskLooks';
import { TaskCard, type TaskCardProps } from './TaskCard';
import { TaskStatusBadge } from './TaskStatusBadge';
import { useSocialTooltip } from './useSocialTooltip';

const reasons = Object.keys(moderationRejectReasonsStatuses) as (keyof typeof moderationRejectReasonsStatuses)[];
/** What it may take until a post is verified. */
const VERIFICATION_TIME = 12 * 3_600_000;

/** A post may then be verified only after the round. */
function useIsLate() {
  const { config, isNewIosVersion } = useConfig();
  const end = Date.parse(config?.nextGameIterationDate ?? '');
  const hasPassed = useHasPassed(end ? new Date(end - VERIFICATION_TIME).toISOString() : undefined);
  return config !== undefined && !isNewIosVersion && hasPassed;
}

type Props = Pick<TaskCardProps, 'busy' | 'onPress'> & {
  config: SocialTaskConfig;
  isConnected: boolean;
  onCompletedPress: () => void;
};

/** The share task, whose posts are verified by others. */
export function SocialTaskCard({ config, isConnected, onCompletedPress, ...card }: Props) {
  const { t } = useTexts();
  const [isExplained, setIsExplained] = useState(false);
  const isLate = useIsLate();
  const look = shareLook(config, isConnected);
  const { showTooltip, closeTooltip } = useSocialTooltip(look.status === 'FAILED' ? config.latestTask?.id : undefined);
  const close = () => setIsExplained(false);
  return (
    <>
      <TaskCard
        {...card}
        kind="SHARE"
        look={look}
        badge={
          look.status === 'COMPLETED' ? (
            <TaskStatusBadge status="COMPLETED" onPress={onCompletedPress} />
          ) : look.status === 'FAILED' ? (
            <View style={{ alignSelf: 'flex-start' }}>
              <Tooltip
                text={t('socialTooltip.text')}
                placement="bottom"
                timeout={0}
                isVisible={showTooltip}
                onClose={closeTooltip}
              >
                <TaskStatusBadge status="FAILED" onPress={() => setIsExplained(true)} />
              </Tooltip>
            </View>
          ) : undefined
        }
      >
        {isLate && <AlertCard text={t('playScreen.playCards.socialAlert')} />}
      </TaskCard>
      <FailedPostSheet isVisible={isExplained} close={close} reason={config.latestTask?.moderatorRejectReason} />
    </>
  );
}

type SheetProps = {
  isVisible: boolean;
  close: () => void;
  reason: SocialTask['moderatorRejectReason'] | undefined;
};

function FailedPostSheet({ isVisible, close, reason }: SheetProps) {
  const { t } = useTexts();
  const { config } = useConfig();
  const reasonKey = reasons.find(key => moderationRejectReasonsStatuses[key] === reason);
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={close}
      modalHeight={800}
      picture={<Animation animation="cry" style={{ width: 180 }} />}
      title={t('playScreen.playCards.SHARE_failed_title')}
      text={t('playScreen.playCards.SHARE_failed_text')}
      buttons={<ButtonsBottom safe title={t('playScreen.playCards.SHARE_failed_button')} onPress={close} />}
    >
      <ButtonKnowledgeBase
        title={t('playScreen.playCards.knowledgeBase')}
        url={`${config?.knowledgeBaseUrl}${Links.socializeToEarnRequirements}`}
        customStyles={{ marginTop: 0 }}
      />
      {reasonKey && <AlertCard text={t(`playScreen.playCards.SHARE_failed_reasons.${reasonKey}`)} />}
    </ExplanationSheet>
  );
}
