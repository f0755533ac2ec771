/*
 * Checks which routes survive when a former state is restored over the present one. Each row gives
 * the former routes, the present ones and the expected result.
 */
import { type State, withoutPast } from './without-past';

/**
 * The key equals the name because `withoutPast` matches routes by key, so equal names count as the
 * same open route.
 */
const screen = (name: string, state?: State) => ({ name, key: name, state });
const tabs = (...sheets: string[]) =>
  screen('main-bottom-tabs', {
    index: 1,
    routes: [
      screen('home'),
      screen('challenge-bottom-sheet', {
        routes: ['challenge-stack', ...sheets].map((name) => screen(name)),
      }),
    ],
  });
/**
 * Nested states become objects, so sheets inside the tabs are compared too.
 */
const namesIn = ({ routes }: State): unknown[] =>
  routes.map(({ name, state }) => (state ? { [name]: namesIn(state) } : name));

const review = 'daily-review';

it.each([
  ['brings back no step that is over', [tabs(review), screen('challenge-actions')], [tabs()], [tabs()]],
  ['keeps a sheet that is open now', [tabs()], [tabs(review), screen('settings')], [tabs(review)]],
  ['brings back other screens', [tabs(), screen('settings')], [tabs()], [tabs(), screen('settings')]],
  [
    'goes back to a step that is still open',
    [tabs(review), screen('challenge-actions')],
    [tabs(review), screen('challenge-actions'), screen('daily-reward')],
    [tabs(review), screen('challenge-actions')],
  ],
])('%s', (_what, former, now, after) => {
  const state = withoutPast({ index: former.length - 1, routes: former }, { routes: now });
  expect(namesIn(state)).toEqual(namesIn({ routes: after }));
  // In the first row the index falls from 1 to 0 as the step is dropped.
  expect(state.index).toBe(after.length - 1);
});
