import { type Group, type ProjectId, ProjectProvider } from '@sylva/types';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { projectProviderQuery } from '../content/content';
import type { Entries, Entry, ProjectContent, ProviderContent } from '../content/content-types';
import { localize } from '../content/localize';
import { localeState } from '../device/locale';
import { mainGroupQuery } from '../groups/groups';
import { customerIdState, plantedTreesHaldenState, plantedTreesState } from '../profile/profile';

type Provider = Entry<ProviderContent>;
type Project = Entry<ProjectContent>;

const mapAttributes = <Attributes>(
  entries: Entries<Attributes> | undefined,
  change: (from: Attributes) => Attributes,
) => entries && { data: entries.data.map((entry) => ({ ...entry, attributes: change(entry.attributes) })) };

/** Takes the planting provider out of the content service's answer, with its texts in the user's language. */
export function providerIn({ data: [provider] }: Entries<ProviderContent>, language: string): Provider {
  if (!provider) throw new Error('Planting provider not found');
  const { attributes } = provider;
  if (!attributes.localizations) return provider;
  return {
    ...provider,
    attributes: {
      ...localize(attributes, language, ['description']),
      projects: mapAttributes(attributes.projects, (project) =>
        localize(project, language, ['name', 'about', 'why', 'short_description']),
      ),
      faqs: mapAttributes(attributes.faqs, (question) => localize(question, language, ['title', 'content'])),
    },
  };
}

/** The projects that users can plant in. The others have no cost yet. */
const projectsOf = (provider: Provider | undefined) =>
  (provider?.attributes.projects?.data ?? []).flatMap(({ attributes: { uid, cost } }) =>
    typeof cost === 'number' ? [{ uid, cost }] : [],
  );

/** What the cheapest project costs, in seedlings; 1 if no cost is known. */
export const smallestCostOf = (provider: Provider | undefined): number => {
  const lowest = Math.min(...projectsOf(provider).map(({ cost }) => cost));
  return Number.isFinite(lowest) && lowest ? lowest : 1;
};

/** What a tree or square metre of one project costs, in seedlings. */
export const costOf = (project: ProjectId, provider: Provider | undefined): number =>
  projectsOf(provider).find(({ uid }) => uid === project)?.cost || 1;

/** Whether this number of seedlings is enough for at least one project. */
export const canPlantWith = (seedlings: number, provider: Provider | undefined): boolean =>
  projectsOf(provider).some(({ uid, cost }) => uid && cost <= seedlings);

type Selected<What> = What extends 'project-provider'
  ? Provider
  : What extends 'projects'
    ? Project[]
    : Project | undefined;

function select<What extends 'project-provider' | 'projects' | ProjectId>(what: What, provider: Provider) {
  const projects = provider.attributes.projects?.data ?? [];
  if (what === 'project-provider') return provider as Selected<What>;
  if (what === 'projects') return projects as Selected<What>;
  return projects.find(({ attributes }) => attributes.uid === what) as Selected<What>;
}

const providerOf = ({ projectProvider }: Group) => projectProvider;

/** The id of the company's planting provider. Undefined while it loads, or if the company has not chosen one. */
export const useProviderId = (): string | undefined =>
  useQuery({ ...mainGroupQuery(useAtomValue(customerIdState)), select: providerOf }).data;

/** How many trees the user has planted with the company's provider. */
export const useOwnTrees = (): number =>
  useAtomValue(useProviderId() === ProjectProvider.i_halden ? plantedTreesHaldenState : plantedTreesState);

/** The company's planting provider, all its projects, or one of them. */
export function useProjectProvider<What extends 'project-provider' | 'projects' | ProjectId>(what: What) {
  const language = useAtomValue(localeState);
  const id = useProviderId() ?? ProjectProvider.zuze;
  return useQuery({
    ...projectProviderQuery(id),
    select: (answer) => select(what, providerIn(answer, language)),
  });
}
