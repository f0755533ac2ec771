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

/** Entries with their attributes changed. */
const each = <Attributes>(
  entries: Entries<Attributes> | undefined,
  change: (from: Attributes) => Attributes,
) => entries && { data: entries.data.map((entry) => ({ ...entry, attributes: change(entry.attributes) })) };

/** The provider in an answer of the content service, in the user's language. */
export function providerIn({ data: [provider] }: Entries<ProviderContent>, language: string): Provider {
  if (!provider) throw new Error('Planting provider not found');
  const { attributes } = provider;
  if (!attributes.localizations) return provider;
  return {
    ...provider,
    attributes: {
      ...localize(attributes, language, ['description']),
      projects: each(attributes.projects, (project) =>
        localize(project, language, ['name', 'about', 'why', 'short_description']),
      ),
      faqs: each(attributes.faqs, (question) => localize(question, language, ['title', 'content'])),
    },
  };
}

/** Those that one can plant in: the others have no cost yet. */
const projectsOf = (provider: Provider | undefined) =>
  (provider?.attributes.projects?.data ?? [])
    .map(({ attributes }) => attributes)
    .filter(({ cost }) => typeof cost === 'number');

/** The fewest seedlings that plant something. */
export const smallestCostOf = (provider: Provider | undefined): number => {
  const lowest = Math.min(...projectsOf(provider).map(({ cost }) => cost));
  return Number.isFinite(lowest) && lowest ? lowest : 1;
};

/** What a tree or square metre of one project costs, in seedlings. */
export const costOf = (project: ProjectId, provider: Provider | undefined): number =>
  projectsOf(provider).find(({ uid }) => uid === project)?.cost || 1;

/** Whether so many seedlings are enough for one of the projects. */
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

/** The id of who plants for the user's company. None as long as it is unknown, or the company has not chosen any. */
export const useProviderId = (): string | undefined =>
  useQuery({ ...mainGroupQuery(useAtomValue(customerIdState)), select: providerOf }).data;

/** The trees that the user has with that provider. */
export const useOwnTrees = (): number =>
  useAtomValue(useProviderId() === ProjectProvider.i_halden ? plantedTreesHaldenState : plantedTreesState);

/** Who plants for the user's company, all projects there, or one of them. */
export function useProjectProvider<What extends 'project-provider' | 'projects' | ProjectId>(what: What) {
  const language = useAtomValue(localeState);
  const id = useProviderId() ?? ProjectProvider.zuze;
  return useQuery({
    ...projectProviderQuery(id),
    select: (answer) => select(what, providerIn(answer, language)),
  });
}
