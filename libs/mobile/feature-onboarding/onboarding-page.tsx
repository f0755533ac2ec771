/*
 * Lays out an onboarding page as one scrolling column: a heading block, the page's own children
 * and the `bottom` node, inside a view that makes room for the keyboard. The image, the activity
 * indicator and the bottom container hang on `OnboardingPage` as properties, so a page reaches
 * them through that one import. Page, image and bottom container each ask `useLowScreen` and save
 * height when it reports a low screen.
 */
import { Heading, KeyboardAvoidingView, PressShield, ScrollView, Text, useLowScreen } from '@sylva/ui-kit';
import type { ComponentProps, ReactNode } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Background } from './background';
import { useFootSpace } from './use-foot-space';

/**
 * Takes the props of `ScrollView` too. They are spread last, so a `contentContainerStyle` from a
 * caller replaces the foot space instead of adding to it.
 */
interface Props extends ComponentProps<typeof ScrollView> {
  title: string;
  subtitle: ReactNode;
  /** Stands at the foot of the page. */
  bottom?: ReactNode;
  /** Called when the user taps beside all controls. */
  onPressBackground?: () => void;
}

/** The frame of the pages that lead a new user into the app. */
export function OnboardingPage({ title, subtitle, children, bottom, onPressBackground, ...props }: Props) {
  const footSpace = useFootSpace();
  const { isLow } = useLowScreen();
  return (
    <KeyboardAvoidingView behavior="padding" style={own.screen}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={footSpace} {...props}>
        <Background onPress={onPressBackground} style={own.page}>
          <View style={[own.header, isLow && own.lowHeader]}>
            <Heading type="h1">{title}</Heading>
            <Text type="h3" style={isLow && own.apart}>
              {subtitle}
            </Text>
          </View>
          {children}
          {bottom}
        </Background>
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

interface ImageProps {
  source: ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
}

/**
 * On a low screen the picture gets 30 % of the window's height, for example 180 of 600. The
 * caller's `style` comes last and wins over this height.
 */
function OnboardingImage({ source, style }: ImageProps) {
  const { isLow } = useLowScreen();
  const { height } = useWindowDimensions();
  return <Image source={source} style={[own.image, isLow && { height: 0.3 * height }, style]} />;
}

interface PartProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const OnboardingActivityIndicator = ({ style }: PartProps) => (
  <View style={[own.indicator, style]}>
    <ActivityIndicator />
  </View>
);

/**
 * The hook call stands first in its `&&`, so it runs at each render, as hooks must.
 */
const BottomContainer = ({ children, style }: PartProps) => (
  <View style={[own.bottom, useLowScreen().isLow && own.lowBottom, style]}>
    {children}
    <PressShield />
  </View>
);

OnboardingPage.Image = OnboardingImage;
OnboardingPage.ActivityIndicator = OnboardingActivityIndicator;
OnboardingPage.BottomContainer = BottomContainer;

const own = StyleSheet.create({
  screen: { flex: 1 },
  page: { justifyContent: 'space-between' },
  header: { marginBottom: 36 },
  lowHeader: { marginBottom: 12 },
  apart: { marginBottom: 24 },
  image: { alignSelf: 'center', resizeMode: 'contain' },
  indicator: { height: 56, alignItems: 'center', justifyContent: 'center' },
  bottom: { marginHorizontal: -8, paddingTop: 36 },
  lowBottom: { paddingTop: 12 },
});
