/*
 * Shows the feed as one flat list under a greeting. The hook delivers recommended items and news,
 * which are merged with their headings into a single array of rows, and a pressed card hands its
 * item to the function from `useReading`. Until there is data both parts are empty, so the list
 * consists of the greeting, the news heading and the footer.
 */
import { displayNameState, useReading } from '@sylva/data-access';
import { Awaited, FlatList, Heading, Text } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { FeedCard, WaitingCard } from './feed-card';
import { useFeed } from './use-feed';

/** Keeps the seedling on the same line as the word before it. */
const besideSeedling = (text: string) => text.replace(/ ?🌱/, '\u00a0🌱');

function Greeting() {
  const { t } = useTranslation('home');
  // Without a name the heading comes from a key of its own, so no gap is left in the sentence.
  const name = useAtomValue(displayNameState);
  return (
    <>
      <Heading type="h1" style={own.greeting}>
        {besideSeedling(name ? t('heading-username', { name }) : t('heading'))}
      </Heading>
      <Text type="p">{t('paragraph')}</Text>
    </>
  );
}

/** Greets the user and has something worth reading. */
export function HomeScreen() {
  const { t } = useTranslation('home');
  const read = useReading();
  const feed = useFeed();
  const { recommended = [], news = [] } = feed.data ?? {};
  // A string row is a heading and serves both as translation key and as list key; the other rows
  // are items, keyed by `contentId`. The pinned heading appears only above recommended items, the
  // news heading in every state.
  const rows = [
    ...(recommended.length ? ['home-screen.heading-pinned' as const, ...recommended] : []),
    'home-screen.heading-news' as const,
    ...news,
  ];
  return (
    <FlatList
      contentContainerStyle={own.list}
      data={rows}
      keyExtractor={(row) => (typeof row === 'string' ? row : row.contentId)}
      ListHeaderComponent={Greeting}
      renderItem={({ item: row }) =>
        typeof row === 'string' ? (
          <Heading type="h2" variant="alt">
            {t(row)}
          </Heading>
        ) : (
          <FeedCard item={row} onPress={read} style={own.card} />
        )
      }
      ListFooterComponent={
        feed.isLoading ? (
          <>
            <WaitingCard />
            <WaitingCard />
          </>
        ) : (
          <Awaited query={feed} />
        )
      }
    />
  );
}

const own = StyleSheet.create({
  list: readingWidth,
  greeting: { textAlign: 'left' },
  card: { marginBottom: 24 },
});
