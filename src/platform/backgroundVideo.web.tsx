import { useEffect, useRef } from 'react';

/** A captured picture gets the frame as large as the element is without its scale: as sharp as the video. */
function cover(video: HTMLVideoElement) {
  const { clientWidth, clientHeight } = video.parentElement!;
  const { videoWidth, videoHeight } = video;
  if (videoWidth) video.style.scale = `${Math.max(clientWidth / videoWidth, clientHeight / videoHeight)}`;
}

export function BackgroundVideo({ uri }: { uri: string; isStill: boolean }) {
  const player = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const video = player.current!;
    const observer = new ResizeObserver(() => cover(video));
    observer.observe(video.parentElement!);
    return () => observer.disconnect();
  }, []);
  return (
    <video
      ref={player}
      src={uri}
      autoPlay
      loop
      muted // or browsers don't start it by themselves
      playsInline
      onLoadedMetadata={event => cover(event.currentTarget)}
      style={{ position: 'absolute', top: '50%', left: '50%', translate: '-50% -50%' }}
    />
  );
}

({}) as typeof import('./backgroundVideo.web') satisfies typeof import('./backgroundVideo');
