import type { ProjectContent } from '@sylva/data-access';
import type { ProjectId } from '@sylva/types';

/** What a project is called. One that the content service has no name for is called by its id, such as "Kenya". */
export const projectName = (id: ProjectId, content: Pick<ProjectContent, 'name'> | undefined) =>
  content?.name || id.charAt(0).toUpperCase() + id.slice(1).toLowerCase().replace('_', ' ');
