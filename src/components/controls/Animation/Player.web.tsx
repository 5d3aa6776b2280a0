import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayerProps } from './Player';

const loadLottie = () => import('lottie-web/build/player/lottie_light');

export const preparePlayer = (): Promise<void> => loadLottie().then(() => {});

const CALM = 15;

/** Plays with so many pictures a second, whatever the film has. */
function calmly(player: AnimationItem, speed: number) {
  let timer: ReturnType<typeof setInterval> | undefined;
  const step = (player.frameRate * speed) / CALM;
  const draw = () => player.goToAndStop((player.currentFrame + step) % player.totalFrames, true);
  const pause = () => clearInterval(timer);
  const play = () => {
    pause();
    timer = setInterval(draw, 1000 / CALM);
  };
  return [play, pause] as const;
}

export function Player({ film, speed, isPlaying, isCalm, onDrawn }: PlayerProps) {
  const box = useRef<View>(null);
  const [player, setPlayer] = useState<AnimationItem>();
  const tell = useEffectEvent(onDrawn);

  useEffect(() => {
    let made: AnimationItem | undefined;
    let isCurrent = true;
    loadLottie().then(
      ({ default: lottie }) => {
        if (!isCurrent) return;
        made = lottie.loadAnimation({
          container: box.current as unknown as HTMLElement,
          animationData: film,
          renderer: 'svg',
          loop: true,
          autoplay: false,
        });
        made.setSubframe(false); // no more pictures than the film has
        setPlayer(made);
        tell();
      },
      () => {}, // offline: the place stays empty
    );
    return () => {
      isCurrent = false;
      made?.pause();
      setTimeout(() => made?.destroy(), 300); // a screen on its way out still shows it
      setPlayer(undefined);
    };
  }, [film]);

  // Plays only while it can be seen: covered screens stay in the page.
  useEffect(() => {
    if (!player) return;
    player.setSpeed(speed);
    if (!isPlaying) return player.pause();
    const [play, pause] = isCalm ? calmly(player, speed) : [() => player.play(), () => player.pause()];
    const sight = new IntersectionObserver(([entry]) => (entry?.isIntersecting ? play() : pause()));
    sight.observe(box.current as unknown as Element);
    return () => {
      sight.disconnect();
      pause();
    };
  }, [player, speed, isPlaying, isCalm]);

  return <View ref={box} style={StyleSheet.absoluteFill} />;
}

({}) as typeof import('./Player.web') satisfies typeof import('./Player');
