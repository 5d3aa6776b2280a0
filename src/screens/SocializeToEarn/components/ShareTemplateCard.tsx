import DarkGround from '@assets/scenes/share-template-ground-1.svg';
import SandGround from '@assets/scenes/share-template-ground-2.svg';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { SocialTask } from '@/api/types';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { useTexts } from '@/i18n/useTexts';
import type { SocialToEarnCardTemplate } from '@/providers/PlayProvider/cardTemplates';
import { font } from '@/theme/font';
import { DazadLogo } from './DazadLogo';

/** What the networks show as a story, in pixels. */
export const STORY = { width: 1080, height: 1920 };

/** Size and line height of the title, so that it fits in each language. */
const TITLES: Partial<Record<string, [size: number, height: number]>> = {
  en: [100, 120],
  uk: [92, 115],
  ru: [92, 115],
  pl: [92, 115],
  tr: [92, 115],
  id: [85, 105],
  es: [85, 105],
};
const OTHER_TITLE = [105, 124] as const;

type Props = {
  task: SocialTask | undefined;
  template: SocialToEarnCardTemplate;
  /** The height follows from it. */
  width: number;
  withBorderRadius?: boolean;
};

/** A ready-made story about the pet. */
export function ShareTemplateCard({ task, template, width, withBorderRadius = false }: Props) {
  const { t, locale } = useTexts();
  const { cardTypeId, background } = template;
  const isBranded = cardTypeId === 'Dazad';

  /** From the story's pixels to points here. */
  const fit = (pixels: number) => (pixels * width) / STORY.width;
  const text = (size: number, height: number, weight: '700' | '900') => ({
    ...font({ weight }),
    fontSize: fit(size),
    lineHeight: fit(height),
  });
  const circle = (across: number, left: number, top: number): ViewStyle => ({
    position: 'absolute',
    left: fit(left),
    top: fit(top),
    width: fit(across),
    height: fit(across),
    borderRadius: fit(across) / 2,
  });
  const [titleSize, titleHeight] = isBranded ? TITLES.en! : (TITLES[locale] ?? OTHER_TITLE);
  const Ground = template.id === '#F8B769' ? SandGround : DarkGround;

  return (
    <View
      style={{
        width,
        height: fit(STORY.height),
        overflow: 'hidden',
        borderRadius: withBorderRadius ? fit(100) : 0,
        backgroundColor: background,
      }}
    >
      {isBranded ? (
        <View style={StyleSheet.absoluteFill}>
          <Ground width={width} height={fit(STORY.height)} />
        </View>
      ) : (
        <LinearGradient
          colors={[template.backgroundGradientFirst, template.backgroundGradientSecond]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View
        style={[
          styles.content,
          { top: fit(210), left: fit(isBranded ? 90 : 72), right: fit(isBranded ? 63 : 72), gap: fit(48) },
          isBranded && styles.inFront,
        ]}
      >
        {isBranded ? (
          <DazadLogo width={fit(684)} height={fit(59)} color={template.logo} />
        ) : (
          <View
            style={{
              paddingHorizontal: fit(25),
              paddingVertical: fit(19),
              borderWidth: fit(3.58691),
              borderStyle: 'dashed',
              borderRadius: fit(17.9346),
              borderColor: template.linkBorder,
              backgroundColor: template.linkBackground,
            }}
          >
            <Text allowFontScaling={false} style={[text(39, 50, '700'), { color: template.linkTitle }]}>
              {t('socializeToEarn.createShareTemplate.placeForLink')}
            </Text>
          </View>
        )}
        <Text allowFontScaling={false} style={[text(titleSize, titleHeight, '900'), { color: template.title }]}>
          {t(`socializeToEarn.createShareTemplate.shareTemplate.${cardTypeId}`)}
        </Text>
        <View
          style={{
            paddingHorizontal: fit(42),
            paddingVertical: fit(28),
            borderRadius: fit(140),
            backgroundColor: template.qrCodeBackground,
          }}
        >
          <Text allowFontScaling={false} style={[text(63, 84, '700'), { color: template.qrCodeTitle }]}>
            #{task?.token.toUpperCase()}
          </Text>
        </View>
      </View>
      {!isBranded && (
        <>
          <View style={[circle(1280, 511, 798), { backgroundColor: template.opacityCircle }]} />
          <View style={[circle(1280, -740, 1057), { backgroundColor: template.opacityCircle }]} />
        </>
      )}
      <CacheImage source={task?.pet?.image.url} alt="Pet ID" isCaptured style={circle(1232, -75, 1037)} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { position: 'absolute', alignItems: 'flex-start' },
  inFront: { zIndex: 1 }, // the longest titles push the code down to the pet, which must not cover it
});
