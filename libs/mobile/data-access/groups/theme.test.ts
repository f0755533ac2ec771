/*
 * Checks that known theme ids get their colours merged over the defaults, one nested level
 * included, while others fall back to the defaults.
 */
import { themeColors } from '@sylva/ui-kit/tokens';
import { themeOf } from './theme';

it('lays a company’s colours over the default ones', () => {
  const { id, logoSmall, colors } = themeOf({ theme: { id: 'quenda', logoSmall: 'small.png' } });
  expect([id, logoSmall]).toEqual(['quenda', 'small.png']);
  expect(colors.text).toEqual({ ...themeColors.default.text, ...themeColors.quenda.text });
  expect(colors.card).toBe(themeColors.default.card);
  expect(colors.caret).toBe(themeColors.quenda.caret);
});

// `toString` is inherited by plain objects, so a lookup without the own-key check would find a
// function.
it.each([undefined, 'default', 'unheard-of', 'toString'])(
  'uses the default colours for the theme %s',
  (id) => {
    expect(themeOf({ theme: { id } }).colors).toEqual(themeColors.default);
  },
);
