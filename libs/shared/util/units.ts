/** Constants of the footprint model. */
export enum units {
  DAYS = 'days',
  HALF = 0.5,
  QUARTER = 0.25,
  HUNDRED = 100,
  DAYS_YEAR = 365,
}
