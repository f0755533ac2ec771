/*
 * Checks a value from the app against the type that a native spec gives for it, and returns a list
 * of sentences, empty if the value fits. It goes down through nullable types, aliases, arrays and
 * objects, and adds to the path on the way, so a complaint names the exact part, such as
 * `Module.method(options).items[2]`.
 */
import type { ModuleSpec, SpecMember, SpecType } from '../specs';

export type Aliases = ModuleSpec['aliasMap'];

/**
 * For each type, the words for a complaint and the test. NaN is no number here, and 1.5 is a
 * number but not a whole one.
 */
const KINDS: Record<string, [string, (value: unknown) => boolean]> = {
  StringTypeAnnotation: ['a string', (value) => typeof value === 'string'],
  BooleanTypeAnnotation: ['a boolean', (value) => typeof value === 'boolean'],
  NumberTypeAnnotation: ['a number', (value) => typeof value === 'number' && !Number.isNaN(value)],
  Int32TypeAnnotation: ['a whole number', Number.isInteger],
  FunctionTypeAnnotation: ['a function', (value) => typeof value === 'function'],
  GenericObjectTypeAnnotation: ['an object', (value) => typeof value === 'object' && value !== null],
  ArrayTypeAnnotation: ['an array', Array.isArray],
};
KINDS.DoubleTypeAnnotation = KINDS.FloatTypeAnnotation = KINDS.NumberTypeAnnotation!;
KINDS.ObjectTypeAnnotation = KINDS.GenericObjectTypeAnnotation!;

/** Whether a value may be missing: it must be optional. `null` is also right for a view's property with a default. */
const mayLack = ({ optional, typeAnnotation }: SpecMember, value: unknown) =>
  value === undefined ? optional : value === null && (optional || 'default' in typeAnnotation);

/** Describes what is wrong with a value for native code. */
export function complaints(type: SpecType, value: unknown, where: string, aliases: Aliases = {}): string[] {
  // A spec may leave the inner type out, and then there is nothing to check.
  const within = (inner: SpecType | undefined, part: unknown, name: string) =>
    inner ? complaints(inner, part, where + name, aliases) : [];

  if (type.type === 'NullableTypeAnnotation')
    return value === null || value === undefined ? [] : within(type.typeAnnotation, value, '');
  if (type.type === 'TypeAliasTypeAnnotation') return within(aliases[type.name ?? ''], value, '');

  // A type without an entry in `KINDS` accepts every value.
  const [wanted, isRight] =
    type.type === 'StringLiteralTypeAnnotation'
      ? [String(type.value), (given: unknown) => given === type.value]
      : type.type === 'StringEnumTypeAnnotation'
        ? [`one of ${type.options}`, (given: unknown) => !!type.options?.includes(given)]
        : (KINDS[type.type] ?? ['', () => true]);
  // A value of the wrong kind ends the check, so the lines below can rely on its kind. JSON has no
  // text for undefined or a function, so `typeof` names those.
  if (!isRight(value)) return [`${where} wants ${wanted}, not ${JSON.stringify(value) ?? typeof value}`];

  if (Array.isArray(value)) return value.flatMap((part, at) => within(type.elementType, part, `[${at}]`));
  // Only properties that the spec names are looked at; others pass.
  return (type.properties ?? []).flatMap((member) => {
    const part = (value as Record<string, unknown>)[member.name];
    return mayLack(member, part) ? [] : within(member.typeAnnotation, part, `.${member.name}`);
  });
}
