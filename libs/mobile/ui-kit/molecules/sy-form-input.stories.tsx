/*
 * Shows an empty mail field, then one with an error, a disabled one and one for a password. The
 * message of `showError` appears only after typing, so that variant starts with just a red border.
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { FormTypes } from './form-types';
import { SyFormInput as Component } from './sy-form-input';

export default {
  component: Component,
  args: { placeholder: 'Enter Work Email', formType: FormTypes.mail, onSetText: undefined },
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const SyFormInput: Story = {
  decorators: [
    withVariants((story) => ({
      showError: story({ showError: true, errorMessage: 'This address does not look right' }),
      disabled: story({ disabled: true }),
      isPassword: story({ isPassword: true, placeholder: 'Password' }),
    })),
  ],
};
