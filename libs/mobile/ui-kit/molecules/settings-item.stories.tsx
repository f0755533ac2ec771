/*
 * Shows both forms of a settings row: without `onPress` it has a switch, here with a fixed value
 * and a description, and with `onPress` it has a text to press. The two variants share one top
 * margin.
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { SettingsItem } from './settings-item';

const style = { marginTop: 12 };

export default {
  component: SettingsItem,
  args: { title: 'Settings Nudges', onToggle: undefined },
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const settingsItem: Story = {
  decorators: [
    withVariants({
      toggleTrue: (
        <SettingsItem
          title="Settings Nudges"
          description="Receive tips, reminders and nudges that help you achieve your challenge goals."
          switchValue
          style={style}
        />
      ),
      pressableText: <SettingsItem title="Language" linkText="English" onPress={() => {}} style={style} />,
    }),
  ],
};
