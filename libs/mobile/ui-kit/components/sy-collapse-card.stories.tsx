/*
 * Describes the card for the storybook, with a title, a text of two paragraphs and two sources.
 * The one story adds a variant named `open`, in which the card starts opened.
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { SyCollapseCard as Component } from './sy-collapse-card';

export default {
  component: Component,
  args: {
    title: 'How do trees help?',
    text: '<p>Note: first they grow.</p><p>Then they keep carbon out of the air.</p>',
    links: ['https://a.example', 'https://b.example'],
    onPress: undefined,
  },
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const SyCollapseCard: Story = {
  // Despite its name, `collapsed` opens the card.
  decorators: [withVariants((story) => ({ open: story({ collapsed: true }) }))],
};
