import type { SyntheticEvent } from 'react';

/** A captured picture gets the whole frame stretched into the element: it has the frame's own proportions. */
function cover({ currentTarget: video }: SyntheticEvent<HTMLVideoElement>) {
  const { clientWidth, clientHeight } = video.parentElement!;
  const ratio = Math.max(clientWidth / video.videoWidth, clientHeight / video.videoHeight);
  video.width = video.videoWidth * ratio;
  video.height = video.videoHeight * ratio;
}

export function BackgroundVideo({ uri }: { uri: string }) {
  return (
    <video
      src={uri}
      autoPlay
      loop
      muted // or browsers don't start it by themselves
      playsInline
      onLoadedMetadata={cover}
      style={{ position: 'absolute', top: '50%', left: '50%', translate: '-50% -50%' }}
    />
  );
}

({}) as typeof import('./backgroundVideo.web') satisfies typeof import('./backgroundVideo');
