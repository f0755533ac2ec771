/*
 * Supplies what the stories of a text component share. `describeText` takes the first type as the
 * default and starts on the dark variant, while `withTexts` crosses variants with types, variant
 * by variant, and drops the pairs that `isDrawn` refuses. Two variants and three types give six
 * drawings before that filter.
 */
import { color } from '@sylva/ui-kit/tokens';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { withPermutations, withScrollView } from './decorators';
import type { Args, Description } from './story';

/** The description of a text component. Its light variant shows on a dark background. */
export const describeText = (
  Component: (props: Args) => ReactNode,
  choices: { type: string[]; variant: string[] },
): Description => ({
  component: Component,
  args: { children: 'Lorem ipsum dolor sit amet', type: choices.type[0], variant: 'dark' },
  choices,
  decorators: [withScrollView()],
  // For other variants the style is `false`, which React Native ignores.
  render: (args) => (
    <View style={args.variant === 'light' && { backgroundColor: color.overlay }}>
      <Component {...args} />
    </View>
  ),
});

/** Each type in each variant. */
export const withTexts = (
  { type, variant }: { type: string[]; variant: string[] },
  isDrawn = (_text: { type: string; variant: string }) => true,
) =>
  withPermutations(
    variant.flatMap((name) => type.map((each) => ({ type: each, variant: name }))).filter(isDrawn),
  );
