/*
 * Shows one key figure. Its title is a string and appears as written, since the card formats only
 * numbers.
 */
import { pictures } from '../assets';
import { withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { KPICard as Component } from './kpi-card';

export default {
  component: Component,
  args: {
    icon: pictures.seedling,
    title: '1.250',
    subtitle: 'Seedlings planted',
    style: { alignSelf: 'flex-start' },
  },
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const KPICard: Story = {};
