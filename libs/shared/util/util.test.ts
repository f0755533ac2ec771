/*
 * Checks small helpers against exact results, mostly at the limits where a rounding or a pattern
 * tips over. Tables hold the inputs where one rule has many cases. The tests do not depend on each
 * other: only the one about clocks replaces something shared, a method of `Date`, and it puts that
 * back at its end.
 */
import { convertOffset } from './convert-offset';
import { isMailValid, isPrivateEmail, isValidEmail, validEmailChars, withoutBlanks } from './email';
import { generateRandomName } from './generate-random-name';
import { getUrlParameters } from './get-url-parameters';
import { getUtcOffset } from './get-utc-offset';
import { addSeparators, numberToUnits, roundToTwoDigits } from './numbers';
import { withoutNulls } from './records';
import { SyError, SyErrorCode } from './sy-error';

// The unstated rule is that the unrounded grams choose the unit, so 999_999 g is 1000 kg and not 1
// t. For pounds the grams are doubled first: 49_999 becomes 99_998, just below the limit for whole
// numbers, and rounds to 100. Halves go upwards, so 12.5 tenths give 1.3 but -12.5 give -1.2.
it.each([
  [0, '0 kg', '0 lb'],
  [4, '0 kg', '0.01 lb'],
  [12_345, '12.35 kg', '24.69 lb'],
  [49_999, '50 kg', '100 lb'],
  [99_994, '99.99 kg', '200 lb'],
  [99_999, '100 kg', '200 lb'],
  [999_499, '999 kg', '1999 lb'],
  [999_999, '1000 kg', '2000 lb'],
  [1_049_999, '1 t', '1 ton'],
  [1_250_000, '1.3 t', '1.3 ton'],
  [-1_250_000, '-1.2 t', '-1.2 ton'],
  [-150_000, '-150 kg', '-300 lb'],
])('shows %d g of CO2 as %s or %s', (grams, metric, customary) => {
  // Relies on `convertOffset` putting the value before the unit in its result.
  const shown = [true, false].map((isMetric) => Object.values(convertOffset(grams, isMetric)).join(' '));
  expect(shown).toEqual([metric, customary]);
});

it.each([
  [0, '0'],
  [999, '999'],
  [1000, '1.000'],
  ['15000', '15.000'],
  [1_000_000, '1.000.000'],
  [-1000, '-1.000'],
  [1000.5, '1.000.5'],
  [0.1234, '0.1234'],
  [1e21, '1e+21'],
])('separates the thousands of %s', (value, text) => expect(addSeparators(value)).toBe(text));

it('ends a number with a blank and its unit, if there is one', () => {
  expect(numberToUnits(12500, 'kg')).toBe('12.500 kg');
  expect(numberToUnits(12500)).toBe('12.500 ');
});

it('rounds halves upwards', () => {
  // In binary, 1.005 * 100 falls just short of 100.5, hence 1.
  expect([1.005, 0.125, -0.125].map(roundToTwoDigits)).toEqual([1, 0.13, -0.12]);
});

// Neither check includes the other: sign-in allows two dots in a row but only ASCII letters, while
// the form allows "ü" and quoted names but no empty part between dots.
it.each([
  ['Ana.Lee+trees@mail.birch-co.example', true, true],
  ['ana@birch.e', false, false],
  ['ana@birch', false, false],
  ['ana..lee@birch.example', true, false],
  ['müller@birch.example', false, true],
  ['"ana lee"@birch.example', false, true],
  ['ana@[300.1.1.1]', false, true],
  ['ana@birch.c0m', false, false],
  ['', false, false],
])('knows whether %s can sign in and whether a form takes it', (address, signsIn, fits) => {
  expect([isValidEmail(address), isMailValid(address)]).toEqual([signsIn, fits]);
});

it('tells addresses of public mail services from those of employers', () => {
  const isPrivate = (address: string) => isPrivateEmail(address, ['postbox', 'freemail']);
  expect(isPrivate('ana@PostBox.example')).toBe(true);
  expect(isPrivate('ana@myfreemail.de')).toBe(true);
  expect(isPrivate('ana@freemail.birch.example')).toBe(false);
  expect(isPrivate('postbox@birch.example')).toBe(false);
});

it('removes from a copied address only what cannot be seen', () => {
  expect(withoutBlanks('\u2060 müller@birch\u00ad-co.example\u200b,\n\ufeffana@birch.example')).toBe(
    'müller@birch-co.example,ana@birch.example',
  );
});

it('keeps what may stand in a list of addresses', () => {
  // The pattern has no g flag, so `test` remembers no position between characters.
  expect([...'a b,c;d"ü'].filter((character) => validEmailChars.test(character)).join('')).toBe('ab,c;d');
});

it('makes up a name from an id', () => {
  expect(generateRandomName('abc')).toBe('Ample Kombu');
  expect(generateRandomName('')).toBe('Alluring Acorn Squash');
});

it('puts one blank between the words of every made-up name', () => {
  // The changing character is the second, which picks the vegetable, and 500 codes run through
  // that whole list. With no third character the adjective stays "Alluring".
  const names = Array.from({ length: 500 }, (_, code) => generateRandomName(`u${String.fromCharCode(code)}`));
  expect(names.filter((name) => !/^\S+( \S+)+$/.test(name))).toEqual([]);
});

// The last of two equal keys wins, only the first "=" separates, and "+" is not read as a blank.
it.each([
  ['https://a.example/?a=1&b=x%20y&a=3', { a: '3', b: 'x y' }],
  ['a=1=2&b=+', { a: '1=2', b: '+' }],
  ['?rate=100%', { rate: '100%' }],
])('reads the parameters of %s', (url, parameters) => expect(getUrlParameters(url)).toEqual(parameters));

it('takes a null out of a record, but not out of a list', () => {
  const time = new Date();
  const sent = { name: null, time, parts: [null, { text: null, count: 0 }] };
  // The date must come through as it is: copied like a record, it would be written as {}.
  expect(JSON.stringify(withoutNulls(sent))).toBe(JSON.stringify({ time, parts: [null, { count: 0 }] }));
});

it('takes the offset of the next morning, when the clocks may have changed', () => {
  const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
    // Stands for clocks put forward at 2 in the morning of 30 March, whatever the time zone of the
    // machine.
    return this < new Date(2025, 2, 30, 2) ? -60 : -120;
  });
  expect(getUtcOffset(new Date(2025, 2, 29, 21, 0, 0))).toBe(60);
  // One second past 21:00 the morning meant is that of the 30th, after the change.
  expect(getUtcOffset(new Date(2025, 2, 29, 21, 0, 1))).toBe(120);
  offset.mockRestore();
});

it('puts the code of an error into its message', () => {
  expect(new SyError(SyErrorCode.joinGroupWrongCode).message).toBe('[join-group/wrong-code]');
  expect(new SyError(SyErrorCode.joinGroupWrongCode, 'abc')).toMatchObject({
    code: 'join-group/wrong-code',
    message: '[join-group/wrong-code]: abc',
  });
});
