import { StackActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useArticle } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { CenteredModal, Heading, Text } from '@sylva/ui-kit';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FeedCard } from './feed-card';

/** How long an article that earns something is announced before it opens, in milliseconds. */
const ANNOUNCEMENT = 5000;

interface Props {
  id: string;
  close: () => void;
}

/**
 * Opens an article, and waits for the user to come back from it if that earns something. Closes at once if the article
 * is gone or cannot be loaded.
 */
function ArticleModal({ id, close }: Props) {
  const { t } = useTranslation('home');
  const { article, isLoadingError, open, isOpen, isRefused } = useArticle(id, close);
  const isKnown = article !== undefined;
  const earns = Boolean(article?.reward);

  const openUnasked = useEffectEvent(() => open({ isPressed: false }));
  useEffect(() => {
    if (!isKnown) return;
    const timer = setTimeout(() => openUnasked(), earns ? ANNOUNCEMENT : 0);
    return () => clearTimeout(timer);
  }, [isKnown, earns]);

  const giveUp = useEffectEvent(close);
  useEffect(() => {
    if (isLoadingError) giveUp();
  }, [isLoadingError]);

  if (!article)
    return (
      <CenteredModal showXmark={false}>
        <View style={own.waiting}>
          <ActivityIndicator />
        </View>
      </CenteredModal>
    );
  if (!earns && !isRefused) return null;
  return (
    <CenteredModal showXmark={false} style={own.content}>
      <FeedCard item={article} onPress={() => open({ isPressed: true })} style={own.article} />
      {!isRefused && <Heading type="h4">{t('article-modal.heading')}</Heading>}
      {earns && (
        <View style={own.foot}>
          {isOpen ? (
            <ActivityIndicator />
          ) : (
            <Text type="p" style={own.text}>
              {t('article-modal.text')}
            </Text>
          )}
        </View>
      )}
    </CenteredModal>
  );
}

/** Opens the article of a link. */
export function ArticleModalScreen({
  navigation,
  route: { key, params },
}: NativeStackScreenProps<Routes, ScreenName.articleModal>) {
  const id = typeof params?.id === 'string' ? params.id : undefined;
  // Each link opens a new modal, even if it leads to the article that is already open.
  const [link, setLink] = useState({ params, count: 0 });
  if (link.params !== params) setLink({ params, count: link.count + 1 });
  useEffect(() => {
    if (id === undefined) navigation.goBack();
  }, [id, navigation]);

  // Closes this modal, even if another one lies over it by then.
  const close = () =>
    navigation.dispatch((state) => ({ ...StackActions.pop(), source: key, target: state.key }));
  return id === undefined ? null : <ArticleModal key={link.count} id={id} close={close} />;
}

const own = StyleSheet.create({
  content: { gap: 8 },
  article: { marginBottom: 8 },
  text: { paddingBottom: 0, textAlign: 'center' },
  // `foot` is as high as two lines, and `waiting` as an article, so that nothing jumps.
  foot: { minHeight: 44, justifyContent: 'center' },
  waiting: { height: 340, justifyContent: 'center' },
});
