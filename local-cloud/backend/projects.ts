import type { Cloud, ContentEntry } from '../cloud';

interface ProjectContent {
  uid: string;
  cost: number;
}

/** What planting costs is written in the content service; the app is never asked. */
const projectsOf = (cloud: Cloud, provider: string): ProjectContent[] =>
  (cloud.state.content['project-providers'] ?? [])
    .filter(({ attributes }) => attributes.uid === provider)
    .flatMap(({ attributes }) => (attributes.projects as { data: ContentEntry[] }).data)
    .map(({ attributes }) => attributes as unknown as ProjectContent);

export function providerOf(cloud: Cloud, customer: string | undefined): string {
  const [company] = cloud.documents.find<{ projectProvider?: string }>(
    'groups',
    ['customer', '==', customer],
    ['type', '==', 'mainGroup'],
  );
  return company?.data.projectProvider ?? 'zuze';
}

/** Seedlings per tree or square metre; nothing for a project that the customer does not plant in. */
export const costOf = (cloud: Cloud, customer: string | undefined, project: string): number | undefined =>
  projectsOf(cloud, providerOf(cloud, customer)).find(({ uid }) => uid === project)?.cost;

/** What the customer's people need for a first tree or square metre. */
export const lowestCost = (cloud: Cloud, customer: string | undefined): number =>
  Math.min(...projectsOf(cloud, providerOf(cloud, customer)).map(({ cost }) => cost), 25);
