/** What the page of all golden bodies sums up, in its order. */
export const soulTotalAttrIndices = [1, 2, 3, 4, 5, 6, 7, 8, 61, 62] as const;
