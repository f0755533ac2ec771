/** Only browsers need it. On phones, a drag of the sheet ends the press that it began with. */
export const tellDrags = undefined;
