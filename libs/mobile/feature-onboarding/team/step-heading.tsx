import { Heading, Text, useLowScreen } from '@sylva/ui-kit';
import { StyleSheet } from 'react-native';

interface Props {
  title: string;
  text: string;
}

/** Title and text at the top of each step of `CreateTeamScreen`. */
export const StepHeading = ({ title, text }: Props) => (
  <>
    <Heading type="h1" style={own.left}>
      {title}
    </Heading>
    <Text type="h3" style={[own.left, own.text, useLowScreen().isLow && own.near]}>
      {text}
    </Text>
  </>
);

const own = StyleSheet.create({
  left: { textAlign: 'left' },
  text: { marginBottom: 24 },
  near: { marginBottom: 12 },
});
