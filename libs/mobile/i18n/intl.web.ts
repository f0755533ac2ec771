/** Every browser knows plurals and lists by itself. */
export {};
