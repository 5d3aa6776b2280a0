import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import {
  dazadSocialToEarnCardTemplates,
  defaultSocialToEarnCardTemplates,
  type SocialToEarnCardTemplate,
} from '@/providers/PlayProvider/cardTemplates';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';

/** The colours in which pets are shared at present, and the player's choice among them. */
export function useTemplateColors() {
  const { config } = useConfig();
  const { templateColorSaved, setTemplateColorSaved } = usePlay();
  const templatesColors: readonly SocialToEarnCardTemplate[] =
    config?.petIdType === 'Dazad' ? dazadSocialToEarnCardTemplates : defaultSocialToEarnCardTemplates;
  return {
    templatesColors,
    templateColor: templatesColors.find(({ id }) => id === templateColorSaved.id) ?? templatesColors[0]!,
    changeTemplateColor: setTemplateColorSaved,
  };
}
