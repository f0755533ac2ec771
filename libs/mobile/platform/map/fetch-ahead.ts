/** Phones have the map and its land on board. */
export const fetchAhead = () => {};
