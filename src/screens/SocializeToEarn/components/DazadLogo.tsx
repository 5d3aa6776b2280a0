import { Text } from 'react-native';
import { font } from '@/theme/font';

type Props = { height: number; color: string };

/** The partner's name, until they send their own mark. */
export function DazadLogo({ height, color }: Props) {
  const face = font({ weight: '900' });
  return (
    <Text
      allowFontScaling={false}
      style={[face, { height, fontSize: height, lineHeight: height, letterSpacing: height / 6, color }]}
    >
      DAZAD
    </Text>
  );
}
