import { Heading, PressShield, ScrollView } from '@sylva/ui-kit';
import type { ComponentProps, ReactNode } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  KeyboardAvoidingView,
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Background } from './background';
import { useFootSpace } from './use-foot-space';

interface Props extends ComponentProps<typeof ScrollView> {
  title: string;
  subtitle: ReactNode;
  /** Stands at the foot of the page. */
  bottom?: ReactNode;
  /** Told of a tap beside all controls. */
  onPressBackground?: () => void;
}

/** The frame of the pages that lead a new user into the app. */
export function OnboardingPage({ title, subtitle, children, bottom, onPressBackground, ...props }: Props) {
  const footSpace = useFootSpace();
  const { height } = useWindowDimensions();
  return (
    <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'ios'} style={own.screen}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={footSpace} {...props}>
        <Background onPress={onPressBackground} style={own.page}>
          <View style={own.header}>
            <Heading type="h1">{title}</Heading>
            <Heading type="h3" style={height <= 740 && own.apart}>
              {subtitle}
            </Heading>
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

const OnboardingImage = ({ source, style }: ImageProps) => (
  <Image source={source} style={[own.image, style]} />
);

interface PartProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const OnboardingActivityIndicator = ({ style }: PartProps) => (
  <View style={[own.indicator, style]}>
    <ActivityIndicator />
  </View>
);

const BottomContainer = ({ children, style }: PartProps) => (
  <View style={[own.bottom, style]}>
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
  apart: { marginBottom: 24 },
  image: { alignSelf: 'center' },
  indicator: { height: 56, alignItems: 'center', justifyContent: 'center' },
  bottom: { marginHorizontal: -8, paddingTop: 36 },
});
