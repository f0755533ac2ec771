/*
 * Gives the drop-down a caller that holds its open state: a press on the field toggles the list,
 * and a choice closes it.
 */
import { loremPic } from '@sylva/ui-kit/tokens';
import { type ComponentProps, useState } from 'react';
import { withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { SelectInput as Component } from './select-input';

/**
 * One word without spaces, to show how a name breaks that is too long for its line.
 */
const LONGEST = 'Llanfairpwllgwyngyllgogerychwyrndrobwllllantysiliogogogoch';

/**
 * `props` are spread last, so args of a story replace the options and handlers given here.
 */
function Site(props: Partial<ComponentProps<typeof Component>>) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Component
      options={[
        { id: '', name: 'Select Site', addLeftSpacer: true },
        ...['Hamburg', 'London', 'Oslo', 'Tokyo', LONGEST].map((name) => ({
          id: name,
          name,
          image: loremPic,
        })),
      ]}
      isOpen={isOpen}
      onOpen={() => setOpen(!isOpen)}
      onChange={() => setOpen(false)}
      {...props}
    />
  );
}

export default {
  component: Site,
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const SelectInput: Story = {};
