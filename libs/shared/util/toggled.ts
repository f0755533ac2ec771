/** A list with `item` at its end, or without it if it was there. */
export const toggled = <Item>(list: readonly Item[], item: Item) =>
  list.includes(item) ? list.filter((other) => other !== item) : [...list, item];
