import { useNavigation } from '@react-navigation/native';
import { mapFocusState } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { isHabitat, type ProjectId } from '@sylva/types';
import { Button, ButtonRow } from '@sylva/ui-kit';
import { useSetAtom } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { disabledProjects } from '../planting/figures';
import { useSpendSeedlings } from '../planting/use-spend-seedlings';
import { DisabledWarning } from './disabled-warning';

interface Props {
  project: ProjectId;
  /** The map looks at the project already when its location is open, but not when it is one of the list. */
  from: 'list' | 'location';
}

/** Leads from a project to more about it, and to planting there. */
export function ProjectActions({ project, from }: Props) {
  const { t } = useTranslation('forest');
  const { navigate } = useNavigation();
  const lookAt = useSetAtom(mapFocusState);
  const spendSeedlings = useSpendSeedlings();
  const isListed = from === 'list';
  const verb = isHabitat(project) ? 'restore' : 'plant';

  const learnMore = () => {
    if (isListed) lookAt({ project });
    navigate(ScreenName.project, { id: project }, { pop: true });
  };
  return (
    <>
      <DisabledWarning project={project} />
      <ButtonRow style={own.row}>
        {(equal) => (
          <>
            <Button {...equal} type="secondary" onPress={learnMore} style={[equal.style, own.button]}>
              {isListed ? t('projects.action-learn-more') : t('forest-location.action-learn')}
            </Button>
            <Button
              {...equal}
              state={disabledProjects.includes(project) ? 'disabled' : 'enabled'}
              onPress={() => spendSeedlings(project, isListed)}
              style={[equal.style, own.button]}
            >
              {isListed ? t(`projects.action-${verb}`) : t(`forest-location.action-${verb}`)}
            </Button>
          </>
        )}
      </ButtonRow>
    </>
  );
}

const own = StyleSheet.create({
  row: { gap: 8 },
  button: { margin: 0 },
});
