import { NavigationContainerRefContext, useIsFocused } from '@react-navigation/native';
import { type ComponentProps, type FocusEvent, useContext, useLayoutEffect, useRef } from 'react';
import type { KeyboardScope as OnPhones } from './keyboard-scope';

/**
 * Keeps the keyboard focus in the screen in front: what lies behind a modal is still drawn, and Tab would lead there.
 * The focus moves into a modal that opens, and back to where it was when a modal or screen closes. Escape closes a
 * modal.
 */
export function KeyboardScope({ isModal, children }: ComponentProps<typeof OnPhones>) {
  const screens = useContext(NavigationContainerRefContext);
  const isInFront = useIsFocused();
  const inside = useRef<HTMLDivElement>(null);
  const focused = useRef<HTMLElement>(null);
  const left = useRef<{ box: HTMLElement; focused: HTMLElement | null }>(undefined);

  useLayoutEffect(() => {
    if (!isInFront) {
      // The navigation library's element around this screen, which also contains the top bar.
      const box = inside.current?.closest<HTMLElement>('[aria-hidden=true]');
      if (!box) return;
      box.inert = true;
      // Behind a modal the focus is always remembered. Behind a whole screen only if it came by keyboard, and never in
      // a field: that would bring up a phone's own keyboard.
      const isKept = box.offsetHeight || focused.current?.matches(':focus-visible:not(input, textarea)');
      left.current = { box, focused: isKept ? focused.current : null };
      return;
    }
    if (left.current) left.current.box.inert = false;
    const content = inside.current?.firstElementChild;
    const before = left.current?.focused;
    // The button that opened a modal may be gone or disabled by now: then the screen itself takes the focus, below.
    before?.focus({ preventScroll: true });
    const isHeld = inside.current?.contains(document.activeElement);
    if ((isModal || before) && !isHeld && content instanceof HTMLElement) {
      content.tabIndex = -1;
      content.style.outline = 'none';
      content.focus();
    }
  }, [isInFront, isModal]);

  // A busy button is disabled and so loses the focus. Remember it, so that it can get the focus back.
  const forget = ({ target }: FocusEvent) => {
    if (!target.matches(':disabled')) focused.current = null;
  };

  return (
    <div
      ref={inside}
      onFocus={({ target }) => (focused.current = target)}
      onBlur={forget}
      onKeyDown={({ key }) => isModal && key === 'Escape' && screens?.goBack()}
      style={{ display: 'contents' }}
    >
      {children}
    </div>
  );
}
