/*
 * Puts a project's heading, two lines of planted amounts and its buttons together for the list.
 * The total of all users comes from a query and the user's own amount from shared state, so either
 * can change without the other.
 */
import { totalPlantedQuery } from '@sylva/data-access';
import { isHabitat } from '@sylva/types';
import { SyTrans, Text } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { holdingsState } from '../use-provider';
import { ProjectActions } from './project-actions';
import { ProjectHeading } from './project-heading';

const TAGS = { bold: <Text type="tabTextSelected" /> };

/** A project in the list, with the amounts that all users and this user have planted there. */
export function ListedProject(props: ComponentProps<typeof ProjectHeading>) {
  // The props stay whole because the heading also takes the ones that control its video.
  const { project } = props;
  const { t } = useTranslation('forest');
  // Until the totals are loaded, and for a project they don't contain, the line shows 0.
  const { data: totals } = useQuery(totalPlantedQuery);
  const holdings = useAtomValue(holdingsState);
  // Part of both text keys, so each line needs a wording for trees and one for habitats.
  const verb = isHabitat(project) ? 'restored' : 'planted';
  return (
    <View style={own.project}>
      <ProjectHeading {...props} />
      <View style={own.figures}>
        <Text type="tabText">
          <SyTrans
            t={t}
            i18nKey={`projects.kpi-${verb}-total`}
            values={{ plantedTreesByAllUsers: totals?.[project] ?? 0 }}
            components={TAGS}
          />
        </Text>
        <Text type="tabText">
          <SyTrans
            t={t}
            i18nKey={`projects.kpi-${verb}-by-you`}
            values={{ plantedTreesByUser: holdings[project] }}
            components={TAGS}
          />
        </Text>
      </View>
      <ProjectActions project={project} from="list" />
    </View>
  );
}

const own = StyleSheet.create({ project: { gap: 12 }, figures: { gap: 4 } });
