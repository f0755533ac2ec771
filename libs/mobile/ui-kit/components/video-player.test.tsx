/*
 * Tests the player's state without playing anything: a mocked surface records the props it gets,
 * and the tests call its handlers as a real video would. Fake timers drive the hiding of the
 * buttons.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { draw } from '../test-kit';
import { VideoPlayer } from './video-player';
import type { VideoSurfaceProps } from './video-surface';

jest.useFakeTimers();

/** The latest props of the player's `VideoSurface`, while it has one. */
let mockVideo: VideoSurfaceProps | undefined;
const mockSeek = jest.fn();
// Jest moves this call above the imports, so the factory loads React itself and may use outer
// variables only if their names begin with `mock`.
jest.mock('./video-surface', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    VideoSurface: (props: VideoSurfaceProps) => {
      useImperativeHandle(props.ref, () => ({ seek: mockSeek }));
      // Without a dependency list this runs after every render, so a test calls the latest
      // handlers. The cleanup leaves undefined once the surface is gone.
      useEffect(() => {
        mockVideo = props;
        return () => void (mockVideo = undefined);
      });
      return null;
    },
  };
});

const onPauseOrPlay = jest.fn();
const player = (props: Partial<ComponentProps<typeof VideoPlayer>> = {}) => (
  <VideoPlayer source="film.mp4" poster="film.png" onPauseOrPlay={onPauseOrPlay} {...props} />
);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * One step button stands for the whole group, which is absent both while hidden and while loading.
 */
const hasControls = () => !!screen.queryByRole('button', { name: 'Forward 5 seconds' });
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.clearAllMocks());

it('plays at the first press, and again from the start after the end', () => {
  draw(player());
  // No video is mounted yet, so no timer runs, and Play is still there after 5000 ms.
  wait(5000);
  expect(mockVideo).toBeUndefined();
  press('Play');
  expect(mockVideo).toMatchObject({ paused: false, muted: true });
  expect(mockSeek).not.toHaveBeenCalled();
  expect(hasControls()).toBe(false);

  act(() => mockVideo!.onLoad!({ duration: 12 }));
  expect(hasControls()).toBe(true);
  wait(4000);
  expect(hasControls()).toBe(false);

  act(() => mockVideo!.onEnd!());
  expect(mockVideo).toMatchObject({ paused: true });
  // Once for the first press and once for the end.
  expect(onPauseOrPlay).toHaveBeenCalledTimes(2);
  press('Show or hide the video’s buttons');
  press('Play');
  expect(mockSeek.mock.calls).toEqual([[0]]);
  expect(mockVideo).toMatchObject({ paused: false });
});

it('follows `shouldPause`, and plays a paused video at the first press', () => {
  draw(player({ shouldPause: true }));
  press('Play');
  expect(mockVideo).toMatchObject({ paused: false });
  screen.rerender(player({ shouldPause: false }));
  screen.rerender(player({ shouldPause: true }));
  expect(mockVideo).toMatchObject({ paused: true });
});

it('does not seek in a video that is still loading', () => {
  // Without a poster the video counts as playing at once, so the button says Pause. Position and
  // duration are both 0 here, which must not pass for the end.
  draw(player({ poster: undefined }));
  press('Pause');
  expect(mockVideo).toMatchObject({ paused: true });
  expect(mockSeek).not.toHaveBeenCalled();
});

it('says that a video failed, and tries it anew', () => {
  draw(player({ poster: undefined }));
  act(() => mockVideo!.onError!());
  expect(screen.getByRole('alert')).toHaveTextContent('Oops, something went wrong.');
  press('Try again');
  expect(mockVideo).toMatchObject({ paused: false, muted: true });
});

it('hides its buttons after a seek, also while it is paused', () => {
  draw(player({ poster: undefined, shouldPause: true }));
  act(() => mockVideo!.onLoad!({ duration: 60 }));
  act(() => mockVideo!.onProgress!({ currentTime: 3 }));
  press('Back 5 seconds');
  expect(mockSeek).toHaveBeenCalledWith(-2);
  // While the video is paused no timer runs. Only the finished seek below starts one.
  wait(5000);
  expect(hasControls()).toBe(true);
  act(() => mockVideo!.onSeek!({ seekTime: 0, currentTime: 0 }));
  wait(4000);
  expect(hasControls()).toBe(false);
});
