import { Image } from 'expo-image';
import { useVideoPlayer, type VideoThumbnail, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

type Props = {
  uri: string;
  /** A picture is about to be made: it gets the frame that the player sees. */
  isStill: boolean;
};

/** Plays a video again and again, without controls; it covers its parent. */
export function BackgroundVideo({ uri, isStill }: Props) {
  const player = useVideoPlayer(uri, video => {
    video.loop = true;
  });
  // Phones leave a video out of a picture, or put it over everything else: a still frame takes its place.
  const [frame, setFrame] = useState<VideoThumbnail>();
  useEffect(() => {
    if (!isStill) return player.play();
    let isWanted = true;
    player.pause();
    player.generateThumbnailsAsync(player.currentTime).then(
      ([shown]) => isWanted && setFrame(shown),
      failure => Console.error('[BackgroundVideo]', failure),
    );
    return () => {
      isWanted = false;
      setFrame(undefined);
    };
  }, [player, isStill]);
  return (
    <>
      <VideoView player={player} contentFit="cover" nativeControls={false} style={StyleSheet.absoluteFill} />
      {frame && <Image source={frame} contentFit="cover" style={StyleSheet.absoluteFill} />}
    </>
  );
}
