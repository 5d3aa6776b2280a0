import MemesBanner from '@assets/scenes/promo-memes-banner.svg';
import MemesSheet from '@assets/scenes/promo-memes-sheet.svg';
import VoteBanner from '@assets/scenes/promo-vote-banner.svg';
import VotePicture from '@assets/scenes/promo-vote-picture.svg';
import VoteSheet from '@assets/scenes/promo-vote-sheet.svg';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ServerConfig } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { HostedVideo } from '@/components/frame/HostedVideo/HostedVideo';
import type { Texts } from '@/i18n/i18n';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { settings } from '@/utils/env';
import { TimerBlock } from '../components/TimerBlock';

/** What somebody else offers to players: a banner, and the sheet that it opens. */
export type Promotion = {
  id: string;
  banner: ReactNode;
  picture: ReactNode;
  /** The prize stands out between the two. */
  title: [before: string, prize: string, after: string];
  text: string;
  content: ReactNode;
  buttons: ReactNode;
};

type T = Texts['t'];

/** A vote on another exchange, as long as the server names one. */
function votePromotion(t: T, { exchange, startsAt, url }: NonNullable<ServerConfig['listing']>): Promotion {
  const prize = '$121,000';
  const open = () => openUrlOrShowError(url);
  return {
    id: 'vote',
    banner: (
      <View style={styles.vote}>
        <View style={StyleSheet.absoluteFill}>
          <VoteBanner width="100%" height="100%" />
        </View>
        <TypoText type="HEADING_H5" colorType="ON_DARK" allowFontScaling={false}>
          {exchange}
        </TypoText>
        <TypoText type="HEADING_H6" colorType="ON_DARK" textAlign="center" allowFontScaling={false}>
          {t('dazadVote.banner.title1')}
          <TypoText type="HEADING_H6" additionalStyles={styles.prize} allowFontScaling={false}>
            {prize}
          </TypoText>
          {t('dazadVote.banner.title2')}
        </TypoText>
      </View>
    ),
    picture: <VoteSheet />,
    title: [t('dazadVote.title1'), prize, t('dazadVote.title2')],
    text: t('dazadVote.text'),
    content: (
      <>
        <Touchable role="link" aria-label={exchange} onPress={open} style={styles.votePicture}>
          <VotePicture width="100%" height="100%" />
        </Touchable>
        <TimerBlock date={startsAt}>
          <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{t('general.timerTitle')}</TypoText>
        </TimerBlock>
      </>
    ),
    buttons: (
      <ButtonsBottom
        safe
        title={t('dazadVote.button')}
        iconName="explore"
        iconColor="onDark"
        iconDirection="right"
        onPress={open}
      />
    ),
  };
}

/** A partner's giveaway, if the build names where it takes place. */
function memesPromotion(t: T, theme: ThemeName): Promotion | undefined {
  const { linkDiscord, linkSite, videoId } = settings;
  if (!linkDiscord && !linkSite && !videoId) return undefined;
  const site = { title: t('HomeScreen.MemsModal.button2'), onPress: () => openUrlOrShowError(linkSite!) };
  const explore = { iconName: 'explore', iconDirection: 'right' } as const;
  return {
    id: 'memes',
    banner: (
      <LinearGradient
        colors={['#B48464', '#563B29']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={[styles.memes, { borderColor: themePalettes[theme].border.primary }]}
      >
        <View style={styles.memesPicture}>
          <MemesBanner width="100%" height="100%" />
        </View>
        <View style={styles.memesTexts}>
          <TypoText type="HEADING_H6" colorType="ON_DARK">
            {t('HomeScreen.MemsModal.banner.title')}
          </TypoText>
          <TypoText type="BODY_SMALL" colorType="ON_DARK" numberOfLines={3}>
            {t('HomeScreen.MemsModal.banner.text')}
          </TypoText>
        </View>
      </LinearGradient>
    ),
    picture: <MemesSheet />,
    title: [t('HomeScreen.MemsModal.title1'), '$450.000', t('HomeScreen.MemsModal.title2')],
    text: t('HomeScreen.MemsModal.text'),
    content: videoId && <HostedVideo uri={videoId} title={t('HomeScreen.MemsModal.banner.title')} />,
    buttons: linkDiscord ? (
      <ButtonsBottom safe title={t('HomeScreen.MemsModal.button1')} onPress={() => openUrlOrShowError(linkDiscord)}>
        {linkSite && <Button {...site} {...explore} type="outline" debouncedPress />}
      </ButtonsBottom>
    ) : (
      linkSite && <ButtonsBottom safe {...site} {...explore} buttonType="outline" />
    ),
  };
}

/** The one that players get now. */
export const findPromotion = (t: T, theme: ThemeName, listing: ServerConfig['listing']): Promotion | undefined =>
  listing ? votePromotion(t, listing) : memesPromotion(t, theme);

const styles = StyleSheet.create({
  vote: {
    aspectRatio: 335 / 100,
    alignItems: 'center',
    justifyContent: 'center',
    gap: verticalScale(6),
    paddingHorizontal: '11%', // between the coins of the background
    borderRadius: 16,
    overflow: 'hidden',
  },
  prize: { color: themePalettes.light.text.dazad },
  votePicture: { aspectRatio: 335 / 148 },
  memes: { padding: 12, borderWidth: 1, borderRadius: 16, overflow: 'hidden' },
  // Its upper part; smaller on small screens, where it would cover the texts.
  memesPicture: {
    position: 'absolute',
    right: -20,
    bottom: 0,
    width: '42%',
    maxWidth: 150,
    aspectRatio: 1,
    transform: [{ translateY: '40%' }],
  },
  memesTexts: { width: '75%', gap: verticalScale(4), paddingLeft: scale(8) },
});
