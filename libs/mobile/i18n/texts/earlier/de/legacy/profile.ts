/** Texts of the oldest screens: no lookup finds them. */

export const profile = {};
