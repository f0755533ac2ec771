import { FAQs, ScrollView } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';

/** Questions and answers about planting. */
export const FAQsProfileScreen = () => (
  <ScrollView contentContainerStyle={readingWidth}>
    <FAQs />
  </ScrollView>
);
