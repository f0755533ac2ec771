/*
 * Shows `SyTrans` inside a `Text`, from which it takes its font and colour. The sample values look
 * like tags on purpose: they have to appear as typed.
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { SyTrans as Component } from './sy-trans';
import { Text } from './text';

export default {
  component: Component,
  args: {
    i18nKey: 'onboarding:welcome-screen.text',
    values: { userName: '<Tom> & Co', customerName: 'A<B', teamName: 'Team <3' },
  },
  decorators: [withScrollView()],
  // The key in `args` has to come after the placeholder key, or it would not replace it.
  render: (args) => (
    <Text type="p">
      <Component i18nKey="" {...args} />
    </Text>
  ),
} satisfies Description;

/**
 * These keys are whole texts: no translation has them, so `SyTrans` falls back to drawing the key
 * itself.
 */
export const SyTrans: Story = {
  decorators: [
    withVariants((story) => ({
      paragraphs: story({ i18nKey: '<p>The first paragraph.</p><p>The second.</p>' }),
      linesAndHardBlanks: story({ i18nKey: 'Team<br>Seedlings<br>12<nbsp/>kg' }),
      link: story({ i18nKey: 'Read <more>all about it</more>.', links: { more: 'https://birch.example' } }),
    })),
  ],
};
