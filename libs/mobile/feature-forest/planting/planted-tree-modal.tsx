/*
 * Reads the project and the amount from the route and fills one picture modal with them. The
 * amount counts trees or square metres, because the planting divides the seedlings spent by the
 * cost before it navigates here. For trees, the text tells the yearly carbon of that many trees.
 * For habitats, the carbon goes into the heading and the text tells the seedlings.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useProjectProvider } from '@sylva/data-access';
import { CO2_PER_TREE_YEARLY } from '@sylva/footprint';
import { useWriting } from '@sylva/i18n';
import type { Routes, ScreenName } from '@sylva/navigation';
import { isHabitat } from '@sylva/types';
import { PictureModal, SyTrans } from '@sylva/ui-kit';
import { convertOffset } from '@sylva/util';
import { useTranslation } from 'react-i18next';
import { useForestText } from '../use-forest-text';
import { carbonCapturedBy } from '../carbon-captured';
import { celebratedPicture } from './celebrated-picture';

/** Celebrates what somebody has just planted or restored. */
export function PlantedTreeModal() {
  const { t } = useTranslation('forest');
  const text = useForestText();
  const { writeFigure } = useWriting();
  const { project, amount } = useRoute<RouteProp<Routes, ScreenName.plantedTrees>>().params;
  const entry = useProjectProvider(project).data?.attributes;
  const place = project.toLowerCase();

  if (!isHabitat(project))
    return (
      <PictureModal
        title={t('planted-tree-modal.heading')}
        picture={celebratedPicture(project)}
        size={120}
        heading={text(`planted-tree-modal.heading_${place}`, { amount: amount || 1 })}
        text={
          <SyTrans
            t={t}
            i18nKey="planted-tree-modal.text"
            values={{ amount: writeFigure((CO2_PER_TREE_YEARLY / 1000) * amount) }}
          />
        }
      />
    );

  // The unit becomes part of the heading's key, so a unit without its own text for the habitat has
  // no heading to show. `true` asks for metric units whatever the user's setting is.
  const { value, unit } = convertOffset(carbonCapturedBy(amount, entry), true);
  const carbonCaptured = writeFigure(value);
  // The text turns square metres back into seedlings: 3 at a cost of 5 give 15. Without an entry
  // or a cost, it counts with 1.
  return (
    <PictureModal
      title={t('planted-tree-modal.heading-rspb')}
      picture={celebratedPicture(project)}
      size={120}
      heading={text(`planted-tree-modal.heading_${place}-${unit}`, { amount: amount || 1, carbonCaptured })}
      text={
        <SyTrans
          t={t}
          i18nKey="planted-tree-modal.text-rspb"
          values={{ amount: (entry?.cost || 1) * amount }}
        />
      }
    />
  );
}
