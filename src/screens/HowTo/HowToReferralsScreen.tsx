/*
 * Renders the referrals explainer, where the texts can contain the reader's own numbers. The
 * numbers come in through the route's params, are put into each step's text by the translation
 * call, and the button leads on to the invite route.
 */
import One from '@assets/scenes/how-to-referrals-1.svg';
import Two from '@assets/scenes/how-to-referrals-2.svg';
import Three from '@assets/scenes/how-to-referrals-3.svg';
import Four from '@assets/scenes/how-to-referrals-4.svg';
import { Explainer } from '@/components/frame/Explainer/Explainer';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';

/**
 * A picture and its texts are tied together by the entry, not by position.
 */
const steps = [
  { name: 'stepOne', Picture: One },
  { name: 'stepFour', Picture: Four },
  { name: 'stepTwo', Picture: Two },
  { name: 'stepThree', Picture: Three },
] as const;

export function HowToReferralsScreen({ route }: ScreenProps<typeof ROUTES.HOW_TO_REFERRALS>) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  // Both counts fall back to 0 when undefined: params of { direct: 5 } give direct 5 and inDirect
  // 0, and no params at all give 0 and 0.
  const { direct = 0, inDirect = 0 } = route.params ?? {};
  return (
    <Explainer
      steps={steps.map(({ name, Picture }) => ({
        Picture,
        title: t(`howTo.referrals.${name}.title`),
        text: t(`howTo.referrals.${name}.text`, { direct, inDirect }),
      }))}
      button={{ title: t('howTo.referrals.button'), iconName: 'invite' }}
      onNext={() => navigate(ROUTES.REFERRALS_INVITE)}
    />
  );
}
