import type { View } from 'react-native';

/** A mouse that moves farther than this, in pixels, drags the sheet and does not press. */
const DRAG = 8;

/**
 * Tells drags of a sheet from presses. The sheet moves along with the mouse, so what was under the mouse at first is
 * still there at the end, and the browser takes that for a press.
 */
export function tellDrags(view: View | null) {
  const sheet = view as unknown as HTMLElement | null;
  let start = { x: 0, y: 0 };
  sheet?.addEventListener('pointerdown', ({ x, y }) => (start = { x, y }), true);
  sheet?.addEventListener(
    'click',
    (event) => {
      // Keys and screen readers press without a mouse, which `detail` tells.
      if (!event.detail || Math.hypot(event.x - start.x, event.y - start.y) <= DRAG) return;
      event.preventDefault();
      event.stopPropagation();
    },
    true,
  );
}
