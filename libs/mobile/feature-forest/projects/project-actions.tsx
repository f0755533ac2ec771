/*
 * Draws two buttons of equal width for a project, below a warning if planting is disabled there.
 * The first opens the project's page. The second hands over to `useSpendSeedlings`, which opens
 * the planting sheet or the one for too few seedlings.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenName } from '@sylva/navigation';
import { isHabitat, type ProjectId } from '@sylva/types';
import { Button, ButtonRow } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { disabledProjects } from '../planting/disabled-projects';
import { useSpendSeedlings } from '../planting/use-spend-seedlings';
import { DisabledWarning } from './disabled-warning';

interface Props {
  project: ProjectId;
  /**
   * Where the buttons stand. It changes their wording, not what they do.
   */
  from: 'list' | 'location';
}

/** The buttons to read more about a project and to plant there. */
export function ProjectActions({ project, from }: Props) {
  const { t } = useTranslation('forest');
  const { navigate } = useNavigation();
  const spendSeedlings = useSpendSeedlings();
  const isListed = from === 'list';
  const verb = isHabitat(project) ? 'restore' : 'plant';

  // A disabled project can still be read about. `pop` returns to a project page already in the
  // stack, so that going back and forth doesn't pile up pages.
  return (
    <>
      <DisabledWarning project={project} />
      <ButtonRow>
        {(equal) => (
          <>
            <Button
              {...equal}
              type="secondary"
              onPress={() => navigate(ScreenName.project, { id: project }, { pop: true })}
            >
              {isListed ? t('projects.action-learn-more') : t('forest-location.action-learn')}
            </Button>
            <Button
              {...equal}
              state={disabledProjects.includes(project) ? 'disabled' : 'enabled'}
              onPress={() => spendSeedlings(project)}
            >
              {isListed ? t(`projects.action-${verb}`) : t(`forest-location.action-${verb}`)}
            </Button>
          </>
        )}
      </ButtonRow>
    </>
  );
}
