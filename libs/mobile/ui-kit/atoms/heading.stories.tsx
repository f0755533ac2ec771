/*
 * Shows `Heading` in its types and variants, whose names are read from the component, so a new one
 * appears here by itself.
 */
import type { Story } from '../storybook/story';
import { describeText, withTexts } from '../storybook/typography';
import { Heading as Component, HeadingType, HeadingVariant } from './heading';

const choices = { type: Object.keys(HeadingType), variant: Object.keys(HeadingVariant) };

export default describeText(Component, choices);

/**
 * The condition is false for `alt` with any type but `h2`, the pairs for which `Heading` logs a
 * warning.
 */
export const Heading: Story = {
  decorators: [withTexts(choices, ({ type, variant }) => variant !== 'alt' || type === 'h2')],
};
