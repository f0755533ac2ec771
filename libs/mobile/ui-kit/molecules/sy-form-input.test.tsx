/*
 * Checks three rules of the form field: when its error message shows, what a press does while it
 * is disabled, and whose settings win. Each test finds the input by its label, which the field
 * takes from its placeholder.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import type { TextInput } from 'react-native';
import { draw } from '../test-kit';
import { FormTypes } from './form-types';
import { SyFormInput } from './sy-form-input';

const field = (props: ComponentProps<typeof SyFormInput> = {}) => (
  <SyFormInput placeholder="Email" {...props} />
);
const input = () => screen.getByLabelText('Email');

it('shows its error only once there is a text', () => {
  const onSetText = jest.fn();
  draw(field({ showError: true, errorMessage: 'Wrong', onSetText }));
  // `showError` is true from the start, so only the empty text holds the message back.
  expect(screen.queryByText('Wrong')).toBeNull();
  fireEvent.changeText(input(), 'a b');
  expect(screen.getByText('Wrong')).toBeOnTheScreen();
  expect(onSetText).toHaveBeenCalledWith('a b');
  expect(input()).toHaveDisplayValue('a b');
});

it('does not open the keyboard for an earlier press, while it was disabled', () => {
  const onPressInput = jest.fn();
  const ref = createRef<TextInput>();
  draw(field({ ref, disabled: true, onPressInput }));
  // Spied on after the first drawing, so only later calls to `focus` count.
  const focus = jest.spyOn(ref.current!, 'focus');
  fireEvent.press(screen.getByText('Email'));
  // A disabled field still reports the press, though it does not take the focus.
  expect(onPressInput).toHaveBeenCalledTimes(1);
  screen.rerender(field({ ref, onPressInput }));
  expect(focus).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Email'));
  expect(focus).toHaveBeenCalledTimes(1);
});

it('prefers the settings of its type to its other props', () => {
  draw(field({ formType: FormTypes.number, maxLength: 50 }));
  // The type's limit of 4 replaces the 50 given above.
  expect(input().props).toMatchObject({ maxLength: 4, keyboardType: 'numeric' });
});
