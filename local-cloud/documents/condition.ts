import { compareValues, sameType } from './order';
import type { Value } from './value';

const contains = ({ arrayValue }: Value, wanted: Value) =>
  !!arrayValue?.values?.some((member) => compareValues(member, wanted) === 0);

/** Whether a field's value meets a condition. `<`, `<=`, `>` and `>=` never hold between values of different types. */
const TESTS = {
  '==': (value: Value, wanted: Value) => compareValues(value, wanted) === 0,
  '<': (value: Value, wanted: Value) => sameType(value, wanted) && compareValues(value, wanted) < 0,
  '<=': (value: Value, wanted: Value) => sameType(value, wanted) && compareValues(value, wanted) <= 0,
  '>': (value: Value, wanted: Value) => sameType(value, wanted) && compareValues(value, wanted) > 0,
  '>=': (value: Value, wanted: Value) => sameType(value, wanted) && compareValues(value, wanted) >= 0,
  'array-contains': contains,
  in: (value: Value, wanted: Value) => contains(wanted, value),
};

export type Operator = keyof typeof TESTS;

/** A field that is missing meets no condition. */
export const meets = (value: Value | undefined, operator: Operator, wanted: Value) =>
  !!value && TESTS[operator](value, wanted);
