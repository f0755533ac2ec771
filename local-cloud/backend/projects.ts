import type { Cloud, ContentEntry } from '../cloud';
import { companyOf } from './groups';

interface ProjectContent {
  uid: string;
  cost: number;
}

/** The projects in which the customer's people can plant. Prices come from the content service, not from the app. */
function projectsOf(cloud: Cloud, customer: string | undefined): ProjectContent[] {
  const provider = companyOf(cloud, customer)?.projectProvider ?? 'zuze';
  return (cloud.state.content['project-providers'] ?? [])
    .filter(({ attributes }) => attributes.uid === provider)
    .flatMap(({ attributes }) => (attributes.projects as { data: ContentEntry[] }).data)
    .map(({ attributes }) => attributes as unknown as ProjectContent);
}

/** Seedlings per tree or square metre; nothing for a project that the customer does not plant in. */
export const costOf = (cloud: Cloud, customer: string | undefined, project: string): number | undefined =>
  projectsOf(cloud, customer).find(({ uid }) => uid === project)?.cost;

/** The seedlings for a new user: enough for the cheapest project, or 25 if the customer has no projects. */
export function welcomeAmount(cloud: Cloud, customer: string | undefined): number {
  const costs = projectsOf(cloud, customer).map(({ cost }) => cost);
  return cloud.state.rewards?.welcome ?? (costs.length ? Math.min(...costs) : 25);
}
