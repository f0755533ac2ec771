/*
 * Shows `SyText` once for each type of the tokens, with one sample sentence. The type in `args` is
 * only the starting value; the permutations name their own.
 */
import { TextType } from '@sylva/ui-kit/tokens';
import { withPermutations, withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { SyText as Component } from './sy-text';

const types = Object.keys(TextType);

export default {
  component: Component,
  args: { children: 'The quick brown fox jumps over the lazy dog', type: 'body' },
  choices: { type: types, align: ['left', 'center', 'right'] },
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const SyText: Story = { decorators: [withPermutations(types.map((type) => ({ type })))] };
