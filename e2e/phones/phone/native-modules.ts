/*
 * Builds native modules from their specs when the app first asks for them. A call is recorded, its
 * arguments are checked against the spec, and then the module's own function answers or, without
 * one, the emptiest value that fits. Misuse is only added to the problems, so the app runs on and
 * a test can look at the list later. Methods that promise an answer give it through the engine's
 * timers, the others at once.
 */
import type { ModuleSpec, SpecType } from '../specs';
import type { Device, Log } from './device';
import type { Engine } from './engine';
import { type Aliases, complaints } from './fits';

/** The functions of a native module. Those that are missing here return an empty answer. */
export type NativeModule = Record<string, (...args: never[]) => unknown>;
export type Modules = Record<string, NativeModule>;

/** Modules that only builds for developers have. */
const FOR_DEVELOPERS = [
  'DevSettings',
  'DevLoadingView',
  'DevMenu',
  'LogBox',
  'RedBox',
  'JSCHeapCapture',
  'HeadlessJsTaskSupport',
  'FrameRateLogger',
  'ReactDevToolsSettingsManager',
  'ReactDevToolsRuntimeSettingsModule',
  'NativeIntersectionObserverCxx',
  'NativeMutationObserverCxx',
];

/** The app calls these so often that the list of calls leaves them out. */
const TALKATIVE =
  /^(Native\w+Cxx|NativeAnimated|Networking|MmkvCxx|RNCAsyncStorage|AppState)|\.(getConstants|addListener|removeListeners)$/;

const NOTHING: Record<string, unknown> = {
  StringTypeAnnotation: '',
  BooleanTypeAnnotation: false,
  NumberTypeAnnotation: 0,
  DoubleTypeAnnotation: 0,
  FloatTypeAnnotation: 0,
  Int32TypeAnnotation: 0,
  NullableTypeAnnotation: null,
};

/** The emptiest answer that fits the spec. */
function nothing(type: SpecType | undefined, aliases: Aliases): unknown {
  // An alias is looked up and answered like the type that it stands for.
  switch (type?.type) {
    case 'ArrayTypeAnnotation':
      return [];
    case 'GenericObjectTypeAnnotation':
    case 'MixedTypeAnnotation':
      return {};
    case 'TypeAliasTypeAnnotation':
      return nothing(aliases[type.name ?? ''], aliases);
    case 'ObjectTypeAnnotation':
      // Optional properties are left out, so a spec with a required `id: string` and an optional
      // `name` gives `{ id: '' }`.
      return Object.fromEntries(
        (type.properties ?? [])
          .filter(({ optional }) => !optional)
          .map(({ name, typeAnnotation }) => [name, nothing(typeAnnotation, aliases)]),
      );
    default:
      // Types without an entry, such as that of a method that returns nothing, give undefined.
      return NOTHING[type?.type ?? ''];
  }
}

function makeModule(
  { moduleName, spec, aliasMap }: ModuleSpec,
  own: NativeModule,
  { after }: Engine,
  { calls, problems }: Log,
) {
  const module: Record<string, unknown> = {};
  // The app can subscribe to these events, but they do not fire.
  for (const { name } of spec.eventEmitters) module[name] = () => ({ remove() {} });

  for (const { name, typeAnnotation } of spec.methods) {
    // The type of a function may be wrapped in another one, as for a method that may be missing,
    // so it is unwrapped first.
    const { params = [], returnTypeAnnotation: answer } = typeAnnotation.typeAnnotation ?? typeAnnotation;
    const where = `${moduleName}.${name}`;
    const isLater = answer?.type === 'PromiseTypeAnnotation';
    // Only methods of the spec are made, so a function in `own` whose name is not in the spec
    // cannot be reached by the app.
    const call = own[name] as ((...args: unknown[]) => unknown) | undefined;
    const answerWith = (args: unknown[]) =>
      call ? call(...args) : nothing(isLater ? answer.elementType : answer, aliasMap);

    module[name] = (...args: unknown[]) => {
      if (!TALKATIVE.test(where)) calls.push({ name: where, args });
      if (args.length > params.length)
        problems.push(`${where} takes ${params.length} values, not ${args.length}`);
      // Goes through the parameters of the spec, not the arguments, so a required value that was
      // left out is checked as undefined and reported.
      for (const [at, param] of params.entries())
        if (!param.optional || args[at] !== undefined)
          problems.push(...complaints(param.typeAnnotation, args[at], `${where}(${param.name})`, aliasMap));

      // Here an error in the own function is thrown right into the app's code.
      if (!isLater) return answerWith(args);
      return new Promise((resolve, reject) =>
        after(() => {
          // Without this, the engine would note the error and the promise would stay open forever.
          try {
            resolve(answerWith(args));
          } catch (error) {
            reject(error);
          }
        }),
      );
    };
  }
  return module;
}

/** Makes native modules from the vendors' specs. They report each call that does not fit its spec. */
export function installModules({ specs }: Device, own: Modules, engine: Engine, log: Log) {
  // This module is empty, so React Native uses its default flags.
  const made: Record<string, unknown> = { NativeReactNativeFeatureFlagsCxx: {} };
  const find = (name: string) => {
    const spec = specs.modules[name];
    // Comes first, so that a module is made once and keeps its identity, and so that the empty
    // module for the flags wins over its spec.
    if (name in made) return made[name];
    // Null is the answer for a module that the phone does not have.
    if (!spec || FOR_DEVELOPERS.includes(name)) return null;
    return (made[name] = makeModule(spec, own[name] ?? {}, engine, log));
  };
  Object.assign(globalThis, {
    nativeModuleProxy: new Proxy({}, { get: (_, name) => find(String(name)), has: () => true }),
  });
}
