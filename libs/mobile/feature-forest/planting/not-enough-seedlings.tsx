/*
 * Compares the price of one tree or square metre with the seedlings the user has, and puts the
 * difference into a modal. The project comes from the route, so this must be opened with one. The
 * provider decides both the cost and the wording.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { availableSeedlingsState, costOf, useProjectProvider } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { restoresHabitat } from '@sylva/types';
import { PictureModal, pictures, SyTrans } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';

/** Says how many more seedlings the user needs for a tree or square metre. */
export function NotEnoughSeedlings() {
  const { t } = useTranslation('forest');
  const { project } = useRoute<RouteProp<Routes, ScreenName.notEnoughSeedlings>>().params;
  const { data: provider } = useProjectProvider('project-provider');
  const cost = costOf(project, provider);
  // With a cost of 10 and 7 seedlings available, 3 are missing. The number is positive only while
  // the user has less than the cost. It also picks the singular or plural text through `count`.
  const missing = cost - useAtomValue(availableSeedlingsState);
  const isRestoring = restoresHabitat(provider?.attributes.uid);
  return (
    <PictureModal
      title={t('not-enough-seedlings-modal-heading')}
      picture={pictures.treeGrowQuenda}
      size={120}
      heading={
        isRestoring
          ? t('not-enough-seedlings-modal-subheading')
          : t('not-enough-seedlings-modal-trees-subheading')
      }
      text={
        <SyTrans
          t={t}
          i18nKey={isRestoring ? 'not-enough-seedlings-modal-text' : 'not-enough-seedlings-modal-trees-text'}
          count={missing}
          values={{ seedlings: cost, seedlingsMissing: missing }}
        />
      }
    />
  );
}
