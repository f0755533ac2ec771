/*
 * Puts a heading and the frequently asked questions into a bottom sheet's scroll view, at reading
 * width. `FAQs` finds its own data, so nothing is passed to it.
 */
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useTranslation } from 'react-i18next';
import { Heading } from '../atoms/heading';
import { ScrollView } from '../atoms/scroll-view';
import { FAQs } from './faqs';

export function FAQsScreen() {
  const { t } = useTranslation('forest');
  return (
    <ScrollView isBottomSheet edges={[]} contentContainerStyle={readingWidth}>
      <Heading type="h2" variant="alt">
        {t('faqs.heading')}
      </Heading>
      <FAQs />
    </ScrollView>
  );
}
