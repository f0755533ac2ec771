/*
 * Shows `Text` in its types and variants, without a condition, since `Text` forbids no pair of
 * them.
 */
import type { Story } from '../storybook/story';
import { describeText, withTexts } from '../storybook/typography';
import { Text as Component, TextType, TextVariant } from './text';

const choices = { type: Object.keys(TextType), variant: Object.keys(TextVariant) };

export default describeText(Component, choices);

export const Text: Story = { args: { type: 'p' }, decorators: [withTexts(choices)] };
