/** The ranking window stands there once for each kind of ranking: [window, server type]. */
const windows: readonly (readonly [windowId: number, serverType: number])[] = [
  [901713, 0],
  [901714, 1],
  [901715, 2],
];

export const serverTypeOf = (windowId: number): number | null =>
  windows.find(([known]) => known === windowId)?.[1] ?? null;
