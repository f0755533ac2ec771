/*
 * Opens the sheet from a settings row. `Reminder` keeps the time and whether the sheet is open,
 * since `TimeSelection` takes both from its caller.
 */
import { useState } from 'react';
import { SettingsItem } from '../molecules/settings-item';
import { withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { TimeSelection as Component } from './time-selection';

function Reminder() {
  const [isOpen, setOpen] = useState(false);
  // Needs the form of the sheet's own hours, with two digits, or none would be marked.
  const [time, setTime] = useState('17:00');
  return (
    <>
      <SettingsItem title="Reminder" linkText={time} onPress={() => setOpen(true)} />
      <Component open={isOpen} onDismiss={() => setOpen(false)} reviewTime={time} setReviewTime={setTime} />
    </>
  );
}

export default { component: Reminder, decorators: [withScrollView()] } satisfies Description;

export const TimeSelection: Story = {};
