import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/** A type of the vendors' specs, as React Native's build tools read it. */
export interface SpecType {
  type: string;
  /** The type inside a nullable one */
  typeAnnotation?: SpecType;
  /** The type of an array's members, or of a promise's result */
  elementType?: SpecType;
  /** The name of an alias */
  name?: string;
  /** The one value or the choices that there are */
  value?: unknown;
  options?: unknown[];
  properties?: SpecMember[];
  params?: SpecMember[];
  returnTypeAnnotation?: SpecType;
  default?: unknown;
}

export interface SpecMember {
  name: string;
  optional?: boolean;
  typeAnnotation: SpecType;
}

export interface ModuleSpec {
  moduleName: string;
  aliasMap: Record<string, SpecType>;
  spec: { methods: SpecMember[]; eventEmitters: SpecMember[] };
}

export interface ViewSpec {
  props: SpecMember[];
}

/** What the native modules and views of all installed packages take and give. */
export interface Specs {
  modules: Record<string, ModuleSpec>;
  views: Record<string, ViewSpec>;
}

export const SYSTEMS = ['ios', 'android'] as const;
export type System = (typeof SYSTEMS)[number];

interface Schema {
  modules: Record<
    string,
    | (ModuleSpec & { type: 'NativeModule'; excludedPlatforms?: string[] })
    | { type: 'Component'; components: Record<string, ViewSpec & { paperComponentName?: string }> }
  >;
}

interface CodegenConfig {
  jsSrcsDir?: string;
  libraries?: CodegenConfig[];
}

const load = createRequire(`${process.cwd()}/package.json`);
const readJson = (path: string) => JSON.parse(readFileSync(path, 'utf8'));

/** The folders with the specs of the app's direct dependencies. Native builds contain no others. */
function specFolders(): string[] {
  const packages = Object.keys(readJson('package.json').dependencies);
  return packages.flatMap((name) => {
    const { codegenConfig }: { codegenConfig?: CodegenConfig } = readJson(
      `node_modules/${name}/package.json`,
    );
    const parts = codegenConfig?.libraries ?? [codegenConfig];
    return parts.flatMap((part) => (part?.jsSrcsDir ? `node_modules/${name}/${part.jsSrcsDir}` : []));
  });
}

/** Whether a module is only for the other system. Modules in C++ exclude both systems, yet both have them. */
const isForAnother = (system: System, excluded: string[] = []) =>
  excluded.length === 1 && excluded[0]?.toLowerCase() === system;

function readSpecs(system: System): Specs {
  const { combineSchemasInFileList } = load('@react-native/codegen/lib/cli/combine/combine-js-to-schema');
  const specs: Specs = { modules: {}, views: {} };
  for (const folder of specFolders()) {
    const { modules }: Schema = combineSchemasInFileList([folder], system, null);
    for (const part of Object.values(modules))
      if (part.type === 'Component')
        for (const [name, view] of Object.entries(part.components))
          specs.views[view.paperComponentName ?? name] = view;
      else if (!isForAnother(system, part.excludedPlatforms)) specs.modules[part.moduleName] = part;
  }
  return specs;
}

export function writeSpecs(folder: string) {
  for (const system of SYSTEMS)
    writeFileSync(`${folder}/${system}-specs.json`, JSON.stringify(readSpecs(system)));
}
