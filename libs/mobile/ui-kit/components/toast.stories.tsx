/*
 * Sets up the stories of toasts: the plain card, a success, cards with a press handler, and a
 * button that sends a message. The default arguments name no type, so `Toast` draws them as an
 * error. The cards with `onPress` are drawn directly, because `Toast` passes no press handler on.
 */
import { showToast } from '@sylva/ui-kit/toast';
import { pictures } from '../assets';
import { Button } from '../molecules/button';
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { Toast as Component } from './toast';
import { ToastError, ToastSuccess } from './toast-cards';

export default {
  component: Component,
  args: { text1: 'Oops, something went wrong.' },
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const Toast: Story = {
  decorators: [
    withVariants((story) => ({
      success: story({
        type: 'success',
        text1: 'We sent your invitation.',
        props: { image: pictures.seedling },
      }),
      errorToClose: <ToastError text="No tree data yet" onPress={() => {}} />,
      successToClose: (
        <ToastSuccess text="Mira leads the team now" image={pictures.seedling} onPress={() => {}} />
      ),
      overTheScreen: <Button onPress={() => showToast('Oops, something went wrong.')}>Show</Button>,
    })),
  ],
};
