/*
 * Plays a video with its own buttons, a poster, a spinner and a message on failure. With a poster
 * the surface is mounted only after the first press on play; without one it is mounted at once and
 * plays muted, unless `shouldPause` is true. The surface reports loading, progress, seeks, the end
 * and errors through handlers that update the state here. Presses reach it as changed props or as
 * calls of `seek`.
 */
import { color } from '@sylva/ui-kit/tokens';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Image, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../atoms/text';
import { Button } from '../molecules/button';
import { Controls, MuteButton } from './video-controls';
import { type VideoHandle, VideoSurface, type VideoSurfaceProps } from './video-surface';

const HIDE_AFTER = 4000;
const STEP = 5;

interface Props
  extends Omit<VideoSurfaceProps, 'paused' | 'muted'>, Partial<Pick<VideoSurfaceProps, 'paused' | 'muted'>> {
  /** The address of the picture until the video has loaded after the first play. */
  poster?: string;
  controls?: boolean;
  /** Pauses or plays the video whenever it changes. */
  shouldPause?: boolean;
  /** Called after every press on play or pause, and at the end. */
  onPauseOrPlay?: () => void;
}

export function VideoPlayer({ poster, controls = true, shouldPause, onPauseOrPlay, style, ...props }: Props) {
  const { t } = useTranslation();
  const video = useRef<VideoHandle>(null);
  const hideTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const [isPaused, setPaused] = useState(shouldPause ?? false);
  // The last value seen, so that only a change of the prop counts: while `shouldPause` stays true,
  // a video that the user has started plays on. Undefined leaves the state alone.
  const [asked, setAsked] = useState(shouldPause);
  if (shouldPause !== asked) {
    setAsked(shouldPause);
    if (shouldPause !== undefined) setPaused(shouldPause);
  }
  const [isMuted, setMuted] = useState(true);
  const [isStarted, setStarted] = useState(false);
  /** Undefined until the video has loaded or the user presses play. No spinner shows before that press. */
  const [isLoading, setLoading] = useState<boolean>();
  const [areControlsShown, setControlsShown] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [duration, setDuration] = useState(0);
  // A ref, since progress arrives several times a second and nothing drawn depends on it.
  const position = useRef(0);

  const hasVideo = isStarted || !poster;
  const isPlaying = !isPaused && hasVideo;

  const hideSoon = () => {
    clearTimeout(hideTimer.current);
    hideTimer.current = setTimeout(() => setControlsShown(false), HIDE_AFTER);
  };
  // The cleanup stops the timer when the video pauses, so the buttons then stay. It reads the ref
  // only when it runs, and so also stops a timer begun by a seek.
  useEffect(() => {
    if (areControlsShown && isPlaying) hideSoon();
    return () => clearTimeout(hideTimer.current);
  }, [areControlsShown, isPlaying]);

  const playOrPause = () => {
    setStarted(true);
    setLoading((known) => known ?? true);
    // At the end, play starts over. Rounding allows for a small gap: 11.7 of 12 seconds counts as
    // the end, 11.4 does not. Without the check of `duration`, 0 of 0 would count too while the
    // video loads.
    if (duration > 0 && Math.round(position.current) === Math.round(duration)) video.current?.seek(0);
    // `isPlaying` is also false before the video is mounted, so the first press plays although
    // `isPaused` may be false already.
    setPaused(isPlaying);
    onPauseOrPlay?.();
  };
  const end = () => {
    // The last progress report may fall short of the end, and the next press has to find the end
    // to start over.
    position.current = duration;
    setPaused(true);
    onPauseOrPlay?.();
  };
  const retry = () => {
    // Without the failure view a new surface is mounted, which loads the source again.
    setFailed(false);
    setLoading(true);
  };

  if (hasFailed)
    return (
      <View style={[own.frame, style]}>
        <Text role="alert" type="p" style={own.error}>
          {t('errors.unhandled')}
        </Text>
        <Button onPress={retry}>{t('errors.try-again')}</Button>
      </View>
    );

  const isOverlayClear = !areControlsShown || isLoading;
  return (
    <View style={[own.frame, style]}>
      {hasVideo && (
        <VideoSurface
          ref={video}
          paused={isPaused}
          muted={isMuted}
          bufferForPlaybackMs={1500}
          style={StyleSheet.absoluteFill}
          onLoad={(loaded) => {
            setLoading(false);
            setDuration(loaded.duration);
          }}
          onProgress={({ currentTime }) => {
            position.current = currentTime;
          }}
          onSeek={({ seekTime, currentTime }) => {
            hideSoon();
            // A step past the end counts as the end: from 58 of 60 seconds, 63 is stored as 60,
            // and the next play starts over.
            position.current = seekTime > duration ? duration : currentTime;
          }}
          onEnd={end}
          onError={() => setFailed(true)}
          {...props}
        />
      )}
      {!!poster && isLoading !== false && <Image source={{ uri: poster }} style={StyleSheet.absoluteFill} />}
      {controls && (
        <>
          <Pressable
            aria-label={t('controls.video-controls')}
            aria-expanded={areControlsShown}
            role="button"
            onPress={() => setControlsShown(!areControlsShown)}
            style={[StyleSheet.absoluteFill, !isOverlayClear && own.dimmed]}
          />
          {isLoading && (
            <ActivityIndicator accessibilityLabel={t('controls.loading')} size="large" color={color.card} />
          )}
          {!isLoading && areControlsShown && (
            <>
              <Controls
                paused={!isPlaying}
                onBackwardStep={() => video.current?.seek(position.current - STEP)}
                onPlayOrPause={playOrPause}
                onForwardStep={() => video.current?.seek(position.current + STEP)}
              />
              <MuteButton muted={isMuted} onMute={() => setMuted(!isMuted)} style={own.mute} />
            </>
          )}
        </>
      )}
    </View>
  );
}

const own = StyleSheet.create({
  frame: { aspectRatio: 16 / 9, justifyContent: 'center', overflow: 'hidden' },
  error: { textAlign: 'center' },
  dimmed: { backgroundColor: `${color.shadow}4d` },
  mute: { position: 'absolute', right: 8, bottom: 8 },
});
