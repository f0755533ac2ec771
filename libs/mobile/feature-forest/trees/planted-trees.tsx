/*
 * Describes one planting: a heading for its project, the picture of its stage, and a sentence with
 * number, age and project. `plantingOf` derives the figures from the record, and the stage picks
 * both picture and sentence.
 */
import { type Seedling, useProjectProvider } from '@sylva/data-access';
import type { ProjectId } from '@sylva/types';
import { Heading, SyTrans, Text } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { projectName } from '../project-name';
import { useForestText } from '../use-forest-text';
import { plantingOf } from './planting-of';
import { TreePicture } from './tree-picture';

/** Endings of the special texts for trees planted today and yesterday. */
const DAYS = ['-day0', '-day1'];

interface Props {
  record: Seedling;
  project: ProjectId;
}

/** How old the trees of one planting are, and what they look like by now. */
export function PlantedTrees({ record, project }: Props) {
  const { t } = useTranslation('forest');
  // Gives an empty heading, rather than the bare key, for a project that has no text of its own.
  const text = useForestText();
  const { data: entry } = useProjectProvider(project);
  // Stage and age form the key of the sentence. Stage 1 at age 0 gives "trees.tree-stage1-day0";
  // from age 2 on `DAYS` has no entry, so stage 2 at age 40 gives just "trees.tree-stage2".
  const { trees, stage, age } = plantingOf(record);
  return (
    <>
      <Heading type="h2" variant="alt" style={own.centered}>
        {text(`forest-location.heading-${project.toLowerCase()}`)}
      </Heading>
      <TreePicture stage={stage} />
      <Text type="p" style={own.centered}>
        <SyTrans
          t={t}
          i18nKey={`trees.tree-stage${stage}${DAYS[age] ?? ''}`}
          count={trees}
          values={{
            numberOfTrees: trees,
            plantAge: age,
            project: projectName(project, entry?.attributes),
          }}
        />
      </Text>
    </>
  );
}

const own = StyleSheet.create({ centered: { textAlign: 'center' } });
