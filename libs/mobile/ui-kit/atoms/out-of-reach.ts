/** Props that keep keyboard focus and screen readers out of a view. The view may still be visible. */
export const outOfReach = (isBlocked: boolean) => ({ 'aria-hidden': isBlocked, inert: isBlocked });
