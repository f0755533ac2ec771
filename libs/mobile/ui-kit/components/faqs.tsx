/*
 * Lists questions as collapsible cards, taken from the planting provider or else from the
 * translations. The two are never mixed: a single question from the provider replaces all the
 * built-in ones. Those also show while the provider has not loaded.
 */
import { useProjectProvider } from '@sylva/data-access';
import { useTranslation } from 'react-i18next';
import { SyCollapseCard } from './sy-collapse-card';

/** Our own questions, for planting providers that have none. */
export const forestFAQ = {
  treesBalanceEmission: 'trees-balance-emission',
  treeTypes: 'tree-types',
  plantingLocations: 'planting-locations',
  treesSafety: 'trees-safety',
  howSylvaPlants: 'how-sylva-plants',
  virtualForest: 'virtual-forest',
  plantingPartner: 'planting-partner',
  nineBoundaries: 'nine-boundaries',
  whyPlant: 'why-plant',
} as const;

/** Frequently asked questions about planting. */
export function FAQs() {
  const { t } = useTranslation('forest');
  const { data: provider } = useProjectProvider('project-provider');
  const questions = provider?.attributes.faqs?.data ?? [];

  // `flatMap` drops sources without a `url`, since an empty array adds nothing: of three sources
  // with one lacking it, two links remain.
  if (questions.length)
    return questions.map(({ id, attributes: { title = '', content, sources } }) => (
      <SyCollapseCard
        key={id}
        title={title}
        text={content}
        links={sources?.flatMap(({ url }) => url ?? [])}
      />
    ));
  return Object.values(forestFAQ).map((key) => {
    // `returnObjects` gives the whole translated entry instead of a string. Not every entry has
    // footnotes, hence the `in` check before they are read.
    const question = t(`faqs.${key}`, { returnObjects: true });
    const links = 'footnotes' in question ? question.footnotes : undefined;
    return <SyCollapseCard key={key} title={question.heading} text={question.content} links={links} />;
  });
}
