/** Puts a point between thousands, in every language. A fraction stays as it is. */
export function addSeparators(value: number | string): string {
  const [whole = '', ...fraction] = String(value).split('.');
  return [whole.replace(/\B(?=(\d{3})+(?!\d))/g, '.'), ...fraction].join('.');
}

export const numberToUnits = (value: number | string, unit = ''): string => `${addSeparators(value)} ${unit}`;

export const sum = (numbers: number[]): number => numbers.reduce((all, one) => all + one, 0);

export const roundToTwoDigits = (value: number): number => Math.round(value * 100) / 100;

/** How the date library writes a local day in documents and push tags: 20250608. */
export const DATE_FORMAT = 'YYYYMMDD';
