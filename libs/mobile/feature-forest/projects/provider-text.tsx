/*
 * Chooses between two sources for the introduction: the app's own translated text with a link for
 * one provider, and the content service's description for the others. Both can state the smallest
 * cost in seedlings.
 */
import { smallestCostOf, useProjectProvider } from '@sylva/data-access';
import { PLANTING_PARTNER_URL } from '@sylva/platform';
import { ProjectProvider } from '@sylva/types';
import { SyTrans, Text } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { useProvider } from '../use-provider';

/** Introduces the project provider, the organisation that plants. */
export function ProviderText() {
  const { t } = useTranslation('forest');
  const { named, isRestoring } = useProvider();
  const { data: provider } = useProjectProvider('project-provider');
  const seedlingCost = smallestCostOf(provider);
  const description = provider?.attributes.description;

  // Tests `named`, not `id`: while the company has not chosen, `id` falls back to this provider
  // too, but the description is shown.
  if (named === ProjectProvider.zuze)
    return (
      <Text type="p">
        <SyTrans
          t={t}
          i18nKey="projects.content"
          values={{ seedlingCost }}
          links={{ zuzeLink: PLANTING_PARTNER_URL }}
          style={{ fontSize: 16 }}
        />
      </Text>
    );
  // Reached while the entry loads as well, so nothing is drawn until there is a description.
  if (!description) return null;
  return (
    <Text type="p">
      {isRestoring ? description.replace('{{seedlingCost}}', String(seedlingCost)) : description}
    </Text>
  );
}
