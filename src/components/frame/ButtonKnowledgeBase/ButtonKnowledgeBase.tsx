import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { Icon, ICON_NAMES, type IconColor } from '@/components/controls/Icon/Icon';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { verticalScale } from '@/theme/scaling';

type Props = {
  title?: string;
  /** A page of the knowledge base; its first page without one. */
  url?: string;
  textColor?: ColorValue;
  iconColor?: IconColor;
  customStyles?: StyleProp<ViewStyle>;
};

export function ButtonKnowledgeBase({ title, url, textColor, iconColor = 'green', customStyles }: Props) {
  const { t } = useTexts();
  const { config } = useConfig();
  return (
    <View style={[{ marginTop: verticalScale(32) }, customStyles]}>
      <Button
        type="text"
        containerStyle={{ alignSelf: 'center' }}
        title={title ?? t('general.knowledgeBaseButton')}
        textStyles={textColor !== undefined && { color: textColor }}
        icon={<Icon name={ICON_NAMES.EXPLORE} size={20} color={iconColor} />}
        iconDirection="right"
        onPress={() => {
          if (config?.knowledgeBaseUrl) void openUrlOrShowError(url ?? config.knowledgeBaseUrl);
        }}
      />
    </View>
  );
}
