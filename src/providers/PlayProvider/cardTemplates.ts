/** The colours of a pet's shared card; an empty one isn't used by that type of card. */
export type SocialToEarnCardTemplate = {
  cardTypeId: 'Default' | 'Dazad';
  id: string;
  colorPicker: string;
  background: string;
  qrCodeTitle: string;
  backgroundGradientFirst: string;
  backgroundGradientSecond: string;
  title: string;
  qrCodeBackground: string;
  qrCodeImageColor: string;
  qrCodeImageBackground: string;
  linkBackground: string;
  linkBorder: string;
  linkTitle: string;
  opacityCircle: string;
  logo: string;
};

const plain = (
  color: string,
  qrCodeTitle: string,
  backgroundGradientFirst: string,
  backgroundGradientSecond: string,
): SocialToEarnCardTemplate => ({
  cardTypeId: 'Default',
  id: color,
  colorPicker: color,
  background: color,
  qrCodeTitle,
  backgroundGradientFirst,
  backgroundGradientSecond,
  title: '#ffffff',
  qrCodeBackground: '#ffffff',
  qrCodeImageColor: '#000000',
  qrCodeImageBackground: '#ffffff',
  linkBackground: 'rgba(34, 36, 42, 0.2)',
  linkBorder: 'rgba(255, 255, 255, 0.4)',
  linkTitle: '#ffffff',
  opacityCircle: 'rgba(255, 255, 255, 0.2)',
  logo: '',
});

export const defaultSocialToEarnCardTemplates = [
  plain('#9683FC', '#8169FC', '#B6AAF8', '#9280F5'),
  plain('#C086EA', '#B868F3', '#D7AAF8', '#C380F5'),
  plain('#F08975', '#F37F68', '#F7AEA1', '#F59380'),
  plain('#8099FF', '#6883F3', '#C2CDFA', '#8096F5'),
  plain('#6BC79B', '#32B476', '#99DBBB', '#60C796'),
  plain('#DD888C', '#F57A7F', '#F8AAAD', '#F69296'),
  plain('#A1BF69', '#89B63F', '#BFDF86', '#A1C760'),
  plain('#D8BA6F', '#D4AA3B', '#E8D297', '#DEBE69'),
  plain('#D5A881', '#E7924B', '#F3C9A5', '#EDAE78'),
  plain('#EA9595', '#E57676', '#EDABAB', '#EA9494'),
  plain('#A0A0A8', '#6D6D79', '#A2A2AA', '#797986'),
] as const satisfies SocialToEarnCardTemplate[];

const branded = (background: string, text: string, qrCodeBackground: string): SocialToEarnCardTemplate => ({
  cardTypeId: 'Dazad',
  id: background,
  colorPicker: background,
  background,
  qrCodeTitle: text,
  backgroundGradientFirst: '',
  backgroundGradientSecond: '',
  title: text,
  qrCodeBackground,
  qrCodeImageColor: '',
  qrCodeImageBackground: '',
  linkBackground: '',
  linkBorder: '',
  linkTitle: '',
  opacityCircle: '',
  logo: text,
});

export const dazadSocialToEarnCardTemplates = [
  branded('#212121', '#F4AF5C', '#3B3B3B'),
  branded('#F8B769', '#0D0D0D', '#FCDCB6'),
] as const satisfies SocialToEarnCardTemplate[];
