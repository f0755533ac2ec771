export interface Steps {
  min: number;
  max: number;
  step: number;
}

const floor = (value: number, { min, max, step }: Steps) =>
  min + Math.floor((Math.min(value, max) - min) / step) * step;

/** Rounds a value down to a step. */
export const stepUpTo = (value: number, steps: Steps) => Math.max(floor(value, steps), steps.min);

/** The step closest to a place on the track, which runs from 0 to 1. */
export const stepAt = (place: number, { min, max, step }: Steps) =>
  stepUpTo(min + place * (max - min) + step / 2, { min, max, step });

/** Where a step lies on the track. */
export const placeOf = (value: number, { min, max }: Steps) => (max > min ? (value - min) / (max - min) : 0);
