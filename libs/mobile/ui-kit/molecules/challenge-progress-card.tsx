/*
 * Stacks a small picture, a title and the caller's content in a `Card`.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '../atoms/text';
import { Card } from './card';

interface Props {
  image: ImageSourcePropType;
  title: ReactNode;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const ChallengeProgressCard = ({ image, title, children, style }: Props) => (
  <Card style={[own.card, style]}>
    <Image source={image} style={own.image} />
    <Text type="tabText" style={own.title}>
      {title}
    </Text>
    {children}
  </Card>
);

/**
 * These win over the card's own style: `flexGrow: 0` keeps it from filling its parent, and 16
 * replaces the vertical padding of 24.
 */
const own = StyleSheet.create({
  card: { flexGrow: 0, paddingVertical: 16 },
  image: { width: 32, height: 32, marginBottom: 12 },
  title: { marginBottom: 9 },
});
