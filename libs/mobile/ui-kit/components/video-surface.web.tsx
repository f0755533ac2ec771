import { fetchPart } from '@sylva/platform';
import type Hls from 'hls.js/light';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoSurfaceProps } from './video-surface';

const isStream = (address: string) => /\.m3u8($|\?)/.test(address);
const playsStreams = (video: HTMLVideoElement) => !!video.canPlayType('application/vnd.apple.mpegurl');

/** Ignores the rejected promise: a video that fails also calls `onError`. */
const play = (video: HTMLVideoElement) => void video.play().catch(() => {});

/** Plays a stream in a browser that cannot do so by itself. Returns a function that stops it. */
function feed(video: HTMLVideoElement, address: string, onError: () => void) {
  let isOver = false;
  let stream: Hls | undefined;
  fetchPart(() => import('hls.js/light'))
    .then(({ default: Library }) => {
      if (isOver) return;
      stream = new Library();
      stream.on(Library.Events.ERROR, (_event, { fatal }) => fatal && onError());
      stream.loadSource(address);
      stream.attachMedia(video);
    })
    .catch(() => isOver || onError());
  return () => {
    isOver = true;
    stream?.destroy();
  };
}

/** A video without any controls. */
export function VideoSurface({
  ref,
  source,
  paused,
  muted,
  onLoad,
  onProgress,
  onSeek,
  onEnd,
  onError,
  style,
}: VideoSurfaceProps) {
  const box = useRef<HTMLVideoElement>(null);
  const fail = useEffectEvent(() => onError?.());

  useEffect(() => {
    const video = box.current!;
    if (isStream(source) && !playsStreams(video)) return feed(video, source, () => fail());
    video.src = source;
  }, [source]);

  useEffect(() => {
    if (paused) box.current!.pause();
    else play(box.current!);
  }, [paused]);

  useImperativeHandle(ref, () => ({
    seek(seekTime) {
      const video = box.current!;
      video.currentTime = seekTime;
      onSeek?.({ seekTime, currentTime: video.currentTime });
    },
  }));

  return (
    <video
      ref={box}
      muted={muted}
      playsInline
      onCanPlay={({ currentTarget: video }) => {
        // The browser may have ignored a `play()` from before the video was ready.
        if (!paused) play(video);
        onLoad?.({ duration: video.duration });
      }}
      onTimeUpdate={({ currentTarget: { currentTime } }) => onProgress?.({ currentTime })}
      onEnded={onEnd}
      onError={onError}
      // Unlike other elements, a video does not stretch between its edges.
      style={{
        ...(StyleSheet.flatten(style) as object),
        width: '100%',
        height: '100%',
        objectFit: 'contain',
      }}
    />
  );
}
