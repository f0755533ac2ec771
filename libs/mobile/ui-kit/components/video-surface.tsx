/*
 * Wraps the player of `expo-video`: effects carry the props to the player, and listeners carry its
 * events back to the caller's handlers. Only seeking is a direct call, through the ref.
 */
import { listenToReturn } from '@sylva/platform';
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoHandle {
  /** Goes to a time in seconds. */
  seek: (time: number) => void;
}

export interface VideoSurfaceProps {
  ref?: Ref<VideoHandle>;
  source: string;
  paused: boolean;
  muted: boolean;
  /** How much has to be loaded before the video begins. */
  bufferForPlaybackMs?: number;
  onLoad?: (video: { duration: number }) => void;
  onProgress?: (video: { currentTime: number }) => void;
  onSeek?: (video: { seekTime: number; currentTime: number }) => void;
  onEnd?: () => void;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
}

const PROGRESS_INTERVAL = 0.25;

/** A video without any controls. */
export function VideoSurface({
  ref,
  source,
  paused,
  muted,
  bufferForPlaybackMs = 0,
  onLoad,
  onProgress,
  onSeek,
  onEnd,
  onError,
  style,
}: VideoSurfaceProps) {
  // The setup runs when a player is created. It turns milliseconds into seconds: 1500 gives 1.5.
  const player = useVideoPlayer(source, (created) => {
    created.timeUpdateEventInterval = PROGRESS_INTERVAL;
    created.bufferOptions = { minBufferForPlayback: bufferForPlaybackMs / 1000 };
  });

  useEffect(() => {
    Object.assign(player, { muted });
  }, [player, muted]);
  // What `listenToReturn` returns serves as the cleanup, so the listener ends once `paused` is
  // true, and coming back to the app does not start a paused video.
  useEffect(() => {
    if (paused) return player.pause();
    player.play();
    // Phones pause a video when the user leaves the app.
    return listenToReturn(() => player.play());
  }, [player, paused]);

  useEventListener(player, 'statusChange', ({ status }) => {
    // This status can come more than once, for instance after a wait for data, so `onLoad` has to
    // bear repeated calls.
    if (status === 'readyToPlay') onLoad?.({ duration: player.duration });
    if (status === 'error') onError?.();
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.({ currentTime }));
  useEventListener(player, 'playToEnd', () => onEnd?.());

  // Built anew at each render, so `seek` calls the current `onSeek`.
  useImperativeHandle(ref, () => ({
    seek(seekTime) {
      Object.assign(player, { currentTime: seekTime });
      onSeek?.({ seekTime, currentTime: player.currentTime });
    },
  }));

  return <VideoView player={player} nativeControls={false} contentFit="contain" style={style} />;
}
