import One from '@assets/scenes/how-to-gaming-pending-wallet-1.svg';
import Two from '@assets/scenes/how-to-gaming-pending-wallet-2.svg';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { Explainer } from '@/components/frame/Explainer/Explainer';
import { useTexts } from '@/i18n/useTexts';

/** The stakes of games that aren't over. */
export function HowToGamingPendingWalletScreen() {
  const { t } = useTexts();
  const text = 'howTo.howToGamingPendingWallet';
  return (
    <Explainer
      title={t(`${text}.screenTitle`)}
      steps={[
        { Picture: One, title: t(`${text}.stepOne.title`), text: t(`${text}.stepOne.text`) },
        { Picture: Two, title: t(`${text}.stepTwo.title`), text: t(`${text}.stepTwo.text`) },
      ]}
      footer={<AlertCard type="warning" text={t(`${text}.alert`)} />}
    />
  );
}
