/*
 * Lays out a title, a picture, a heading and a text below one another in a centred modal.
 */
import { CenteredModal, Heading, Text } from '@sylva/ui-kit';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';

interface Props {
  title: string;
  picture: ImageSourcePropType;
  heading: string;
  /**
   * Rendered inside a `Text`, so strings and nested texts fit here.
   */
  children: ReactNode;
}

/** Tells with a picture how something in the forest went. */
export const PictureModal = ({ title, picture, heading, children }: Props) => (
  <CenteredModal style={own.content}>
    <Heading type="h1" style={own.title}>
      {title}
    </Heading>
    <Image source={picture} style={own.picture} />
    <Heading type="h4">{heading}</Heading>
    <Text type="p" style={own.text}>
      {children}
    </Text>
  </CenteredModal>
);

/**
 * `gap` spaces the parts, so title and text drop their own bottom padding. `contain` shows a
 * picture that is not square in full.
 */
const own = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingBottom: 8 },
  title: { paddingBottom: 0 },
  picture: { width: 120, height: 120, resizeMode: 'contain' },
  text: { paddingBottom: 0, textAlign: 'center' },
});
