/** A row of panels that share a bar of tabs. */
export type TabRow = readonly [
  /** The windows of each tab; the first is its main panel. */
  panels: readonly (readonly number[])[],
  labels: readonly string[],
  /** Red points by tab and panel. */
  redPoints: readonly (readonly (readonly string[])[])[],
  icons: readonly string[],
  enterFuncId: number,
  theme: 1 | 2,
];

/** All tab rows of the game; a panel stands in one row only. Features register theirs while the game starts. */
export const tabRows: TabRow[] = [];
