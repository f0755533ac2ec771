import { Fragment } from 'react';

/** What a sheet holds. On phones a list raises its sheet before it scrolls. */
export const VisiblePart = Fragment;
