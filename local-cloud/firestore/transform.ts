import { compareValues } from '../documents/order';
import { numberIn, toValue, type Value } from '../documents/value';
import { Failure } from './failure';
import type { Transform } from './protocol';

const isIn = (values: Value[], wanted: Value) => values.some((value) => compareValues(value, wanted) === 0);

/** A sum is a whole number only when both its parts are. */
function sum(value: Value, increment: Value): Value {
  const total = (numberIn(value) ?? 0) + (numberIn(increment) ?? 0);
  return value.doubleValue === undefined && increment.doubleValue === undefined
    ? { integerValue: String(total) }
    : { doubleValue: total };
}

/** A field's value after a change that only the server can work out, from its time or from the stored value. */
export function transformed(value: Value = {}, transform: Transform, now: Date): Value {
  const { setToServerValue, increment, appendMissingElements, removeAllFromArray } = transform;
  if (setToServerValue) return toValue(now);
  if (increment) return sum(value, increment);

  const members = value.arrayValue?.values ?? [];
  if (appendMissingElements) {
    const missing = appendMissingElements.values?.filter((member) => !isIn(members, member)) ?? [];
    return { arrayValue: { values: [...members, ...missing] } };
  }
  if (removeAllFromArray) {
    const unwanted = removeAllFromArray.values ?? [];
    return { arrayValue: { values: members.filter((member) => !isIn(unwanted, member)) } };
  }
  throw new Failure('UNIMPLEMENTED', `Unknown change of ${transform.fieldPath}`);
}
