import { Fragment } from 'react';

/** Only browsers need it. On phones, a list first raises its sheet and then scrolls, so its end is always reachable. */
export const VisiblePart = Fragment;
