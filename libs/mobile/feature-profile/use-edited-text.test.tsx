/*
 * Tests `useEditedText` with fake timers and with mocks for the account, the navigation and
 * leaving the app. `begin` mounts a field and returns actions to type, leave and settle saves by
 * hand, plus views of what is shown and saved. A second `begin` in a test plays the next start of
 * the app: it finds what the hook remembered outside React, which `forgetTexts` clears between
 * tests.
 */
import { forgetTexts, userState } from '@sylva/data-access';
import { RefusedAnswer } from '@sylva/platform';
import { toastSlot } from '@sylva/ui-kit/toast';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { useEditedText } from './use-edited-text';

/**
 * Jest moves `jest.mock` calls to the top and lets their factories use outer variables only if the
 * names begin with "mock". These are read at call time, so a test can switch the user midway.
 */
let mockUser = 'mira';
let mockLeaveApp = () => {};
let mockLeaveScreen = () => {};
jest.mock('@sylva/platform', () => ({
  ...jest.requireActual('@sylva/platform'),
  accounts: { currentUser: () => ({ uid: mockUser }) },
  // Keeps the listener registered last, so that a test can play leaving the app by calling it.
  listenToLeaving: (listener: () => void) => {
    mockLeaveApp = listener;
    return () => {};
  },
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({
    addListener: (_event: string, listener: () => void) => {
      mockLeaveScreen = listener;
      return () => {};
    },
  }),
}));

/** A field whose saves wait until the test accepts or refuses them, one by one. `onServer` is what the server has. */
function begin(stored?: string, onServer = stored) {
  // A new store and client for each field, so that two fields in one test share nothing through
  // them.
  const store = createStore();
  store.set(userState, { uid: 'mira' });
  // With an infinite time, no clean-up timer is set for finished mutations.
  const client = new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } });
  // Saves that wait for an answer, oldest first. `accept` and `refuse` settle the first one and do
  // nothing if there is none.
  const awaited: { accept: () => void; refuse: (error: Error) => void }[] = [];
  const save = jest.fn(
    (_text: string) => new Promise<void>((accept, refuse) => awaited.push({ accept, refuse })),
  );
  const { result, rerender, unmount } = renderHook(
    (text: string | undefined) => useEditedText('bio', text, save, async () => onServer),
    {
      initialProps: stored,
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>
          <QueryClientProvider client={client}>{children}</QueryClientProvider>
        </Provider>
      ),
    },
  );
  return {
    shown: () => result.current.value,
    saved: () => save.mock.calls.flat(),
    type: (text: string) => act(async () => result.current.onChangeText(text)),
    leaveField: () => result.current.onBlur(),
    // The done key submits and then blurs the field, so both handlers run; together they may save
    // just once.
    pressDone: () => {
      result.current.onSubmitEditing();
      result.current.onBlur();
    },
    accept: () => act(async () => awaited.shift()?.accept()),
    refuse: (status = 400) => act(async () => awaited.shift()?.refuse(new RefusedAnswer(status, 'error'))),
    // Rerenders with another stored text, as when a change arrives from the server. `onServer`
    // stays as it was.
    hearOf: (text: string) => rerender(text),
    unmount,
  };
}

/**
 * The async variant lets promises settle between timers. `pass(0)` serves to let pending work
 * finish without moving the clock.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  mockUser = 'mira';
  toastSlot.put();
  forgetTexts();
});

it('saves three seconds after the last keystroke, once, and only if the user has typed', async () => {
  const field = begin('old');
  await pass(5000);
  field.leaveField();
  await field.type('n');
  await pass(2999);
  // Typing 1 ms before the pause of 3000 ms ends starts it anew, so the save comes 5999 ms after
  // the first keystroke, with the final text alone.
  await field.type('new');
  await pass(2999);
  expect(field.saved()).toEqual([]);
  await pass(1);
  await field.accept();
  await pass(5000);
  field.leaveField();
  expect(field.saved()).toEqual(['new']);
});

it.each([
  ['the field', (field: ReturnType<typeof begin>) => field.leaveField()],
  ['the screen', () => mockLeaveScreen()],
  ['the app', () => mockLeaveApp()],
])('saves at once when the user leaves %s', async (_what, leave) => {
  const field = begin();
  await field.type('new');
  await act(async () => leave(field));
  expect(field.saved()).toEqual(['new']);
  // Long enough for the pause to end, so a timer left running would show up as a second save.
  await pass(5000);
  expect(field.saved()).toEqual(['new']);
});

it('saves at the next start what the app had no time for', async () => {
  // This field gets neither time nor a leave event, as if the app had been killed.
  await begin('old').type('new');
  const field = begin('old');
  await pass(0);
  expect([field.shown(), field.saved()]).toEqual(['new', ['new']]);
  await field.accept();
  const last = begin('new');
  await pass(5000);
  expect(last.saved()).toEqual([]);
});

it('keeps a newer text from another device when the app had no time to save', async () => {
  await begin('old').type('new');
  // The device still has 'old', but the server no longer does. The text typed on top of 'old'
  // therefore gives way to the newer one.
  const field = begin('old', 'newer');
  await pass(0);
  field.hearOf('newer');
  expect([field.shown(), field.saved()]).toEqual(['newer', []]);
  expect(begin('newer').shown()).toBe('newer');
});

it('saves at the next start what was typed after a text whose answer never came', async () => {
  const first = begin('old');
  await first.type('one');
  // The pause ends and 'one' is sent, but its answer stays out.
  await pass(4000);
  await first.type('one two');
  // The server has 'one', which is this user's own earlier save and no change from elsewhere, so
  // 'one two' may follow it.
  const field = begin('old', 'one');
  await pass(0);
  expect(field.saved()).toEqual(['one two']);
});

it.each([
  ['saves at the next start what the server could not store', 500, ['new']],
  ['forgets what the server has refused', 400, []],
])('%s', async (_what, status, saved) => {
  // Status 500 leaves the text to be tried again at the next start, while 400 counts as a final
  // refusal and drops it.
  const first = begin('old');
  await first.type('new');
  await pass(3000);
  await first.refuse(status);
  const field = begin('old');
  await pass(0);
  expect(field.saved()).toEqual(saved);
});

it('keeps what is stored when a text is cleared', async () => {
  const field = begin('old');
  await field.type('new');
  // The blank text replaces the waiting 'new', so that is not saved either.
  await field.type(' ');
  await pass(5000);
  expect(field.saved()).toEqual([]);
  expect(field.shown()).toBe(' ');
});

it('saves a second change after the first, whose arrival does not undo it', async () => {
  const field = begin('old');
  await field.type('one');
  await pass(3000);
  await field.type('one two');
  // The second pause ends while the first save is still unanswered. The new text has to wait for
  // that answer, so that saves do not overtake each other.
  await pass(3000);
  expect(field.saved()).toEqual(['one']);
  await field.accept();
  field.hearOf('one');
  expect(field.shown()).toBe('one two');
  expect(field.saved()).toEqual(['one', 'one two']);
});

it('shows changes from other devices, but keeps a text that is not saved yet', async () => {
  const field = begin('old');
  field.hearOf('from elsewhere');
  expect(field.shown()).toBe('from elsewhere');
  await field.type('mine');
  field.hearOf('again');
  expect(field.shown()).toBe('mine');
  await pass(3000);
  await field.accept();
  expect(field.shown()).toBe('mine');
  // Once the saved text itself has arrived, the field follows later changes again.
  field.hearOf('mine');
  field.hearOf('last');
  expect(field.shown()).toBe('last');
});

it('keeps a refused text, says so, and tries it again when the user does', async () => {
  const field = begin('old');
  await field.type('new');
  await pass(3000);
  await field.refuse();
  field.hearOf('older');
  expect(field.shown()).toBe('new');
  expect(toastSlot.read()?.type).toBe('error');
  // After a refusal neither time nor leaving the field sends the text again; the done key does.
  await pass(5000);
  field.leaveField();
  expect(field.saved()).toEqual(['new']);
  await act(async () => field.pressDone());
  expect(field.saved()).toEqual(['new', 'new']);
  await field.accept();
  await pass(0);
  await act(async () => field.pressDone());
  expect(field.saved()).toEqual(['new', 'new']);
});

it('writes nothing into the profile of the next user', async () => {
  const field = begin();
  await field.type('one');
  await pass(3000);
  await field.type('two');
  await pass(3000);
  await field.type('three');
  // At this moment 'one' is unanswered, 'two' waits behind it and 'three' is in its pause. None of
  // the waiting texts may reach the new account, and the refusal must not show a toast there.
  mockUser = 'jo';
  await field.refuse();
  await pass(3000);
  expect(field.saved()).toEqual(['one']);
  expect(toastSlot.read()).toBeUndefined();

  await field.type('four');
  field.unmount();
  // Even when the first user is back, the text typed in between stays unsaved.
  mockUser = 'mira';
  await pass(5000);
  expect(field.saved()).toEqual(['one']);
});
