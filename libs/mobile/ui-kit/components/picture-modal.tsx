import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, useWindowDimensions } from 'react-native';
import { Heading } from '../atoms/heading';
import { Text } from '../atoms/text';
import { useLowScreen } from '../atoms/use-low-screen';
import { CenteredModal } from './centered-modal';

interface Props {
  title: string;
  picture: ImageSourcePropType;
  /** The width and height of the picture. */
  size?: number;
  heading: string;
  text: ReactNode;
  /** The modal's buttons. */
  children?: ReactNode;
  onDismiss?: () => void;
}

/** Tells good or bad news with a picture. */
export function PictureModal({ title, picture, size = 160, heading, text, children, onDismiss }: Props) {
  // On low screens, smaller gaps leave room for the buttons.
  const { isLowest } = useLowScreen();
  const { height } = useWindowDimensions();
  const side = Math.min(size, height / 5);
  return (
    <CenteredModal style={[own.content, isLowest && own.dense]} onDismiss={onDismiss}>
      <Heading type="h1">{title}</Heading>
      <Image source={picture} style={{ width: side, height: side }} />
      <Heading type="h4">{heading}</Heading>
      <Text type="p" style={own.text}>
        {text}
      </Text>
      {children}
    </CenteredModal>
  );
}

const own = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingBottom: 8 },
  dense: { gap: 8 },
  text: { paddingBottom: 0, textAlign: 'center' },
});
