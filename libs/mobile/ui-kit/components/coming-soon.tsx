/*
 * Draws a placeholder with a seedling, a title and a fixed sentence, either as a whole screen or
 * in a modal. Both exported components hand their props to the same `Announcement`. That returns a
 * fragment, so its parts lie directly in the surrounding box, whose `alignItems` and `gap` arrange
 * them.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pictures } from '../assets';
import { Heading } from '../atoms/heading';
import { Text } from '../atoms/text';
import { CenteredModal } from './centered-modal';

interface Props {
  title: string;
  children?: ReactNode;
}

const Announcement = ({ title, children }: Props) => (
  <>
    <Image source={pictures.seedling} />
    <Heading type="h2" style={own.text}>
      {title}
    </Heading>
    <Text type="p" style={own.text}>
      This part of sylva is still growing.
    </Text>
    {children}
  </>
);

/** Stands where a screen will be. */
export const ComingScreen = (props: Props) => (
  <View style={own.screen}>
    <Announcement {...props} />
  </View>
);

/** Stands where a modal will be. */
export const ComingModal = (props: Props) => (
  <CenteredModal style={own.card}>
    <Announcement {...props} />
  </CenteredModal>
);

/**
 * `card` styles the modal's scroll content, which is only as high as its parts, whereas `screen`
 * fills the room it gets.
 */
const own = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  card: { alignItems: 'center', gap: 12, padding: 16 },
  text: { textAlign: 'center' },
});
