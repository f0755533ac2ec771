/*
 * Shows the card with a heading, a text and a button, on the `background` colour so that the edges
 * of the card can be seen.
 */
import { Heading } from '../atoms/heading';
import { Text } from '../atoms/text';
import { withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { Button } from './button';
import { Card as Component } from './card';

export default {
  component: Component,
  decorators: [withScrollView()],
  background: 'background',
  // The button drops its bottom margin of 8, as the card's padding of 24 already leaves room
  // there.
  render: () => (
    <Component>
      <Heading type="card">Create Your Team</Heading>
      <Text type="p" style={{ marginVertical: 8, textAlign: 'center' }}>
        Share invite code with your teammates and start acting together!
      </Text>
      <Button style={{ marginBottom: 0 }}>Create Team</Button>
    </Component>
  ),
} satisfies Description;

export const Card: Story = {};
