import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';

/** Plays a video again and again, without controls; it covers its parent. */
export function BackgroundVideo({ uri }: { uri: string }) {
  const player = useVideoPlayer(uri, video => {
    video.loop = true;
    video.play();
  });
  return (
    <VideoView
      player={player}
      contentFit="cover"
      nativeControls={false}
      surfaceType="textureView" // or Android leaves it out of a captured picture
      style={StyleSheet.absoluteFill}
    />
  );
}
