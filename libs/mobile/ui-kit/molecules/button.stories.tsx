/*
 * Draws the button in every combination of size, type and state. The lists come from the button's
 * own constants, so a value added there joins the choices and the grid by itself.
 */
import { withPermutations, withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { Button as Component, ButtonSize, ButtonState, ButtonType } from './button';

const types = Object.values(ButtonType);
const sizes = Object.values(ButtonSize);
const states = Object.values(ButtonState);

export default {
  component: Component,
  args: { children: 'Button', type: 'primary', size: 'small', state: 'enabled', onPress: undefined },
  choices: { type: types, size: sizes, state: states },
  decorators: [withScrollView()],
} satisfies Description;

/**
 * 3 sizes, 2 types and 4 states make 24 buttons, ordered by size, then by type.
 */
export const Button: Story = {
  decorators: [
    withPermutations(
      sizes.flatMap((size) => types.flatMap((type) => states.map((state) => ({ size, type, state })))),
    ),
  ],
};
