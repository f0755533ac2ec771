/** Keeps a view from keys and screen readers while it cannot be used. It may still be in sight. */
export const outOfReach = (isSo: boolean) => ({ 'aria-hidden': isSo, inert: isSo });
