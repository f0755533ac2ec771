/*
 * Shows the list without args, as the component gets its questions by itself.
 */
import { withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { FAQs as Component } from './faqs';

export default {
  component: Component,
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const FAQs: Story = {};
