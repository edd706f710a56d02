import type { RedPoint } from "../../base/GameEvents";
import { groupBy } from "../../utils/collections/indexes";

/**
 * A tab of the bar below a full panel. All tabs of an entry function stand in one row, whoever brings them; those with
 * the same label are one tab, whose pages stand in a strip.
 */
export interface Tab {
  /** The function whose entry opens the row. */
  readonly enterFuncId: number;
  readonly label: string;
  /** Written out here: the pictures of both states are drawn for every name that stands in a `feature.ts`. */
  readonly icon: string;
  /** Its panels with their red points, the main one first. A panel stands in one row only. */
  readonly panels: readonly (readonly [panelId: number, ...redPoints: readonly RedPoint[]])[];
  /** Where it stands among tabs of other features: 0 if nothing is said, lower ones further to the left. */
  readonly place?: number;
}

/** A row of panels that share a bar of tabs. */
export type TabRow = readonly [
  /** The windows of each tab; the first is its main panel. */
  panels: readonly (readonly number[])[],
  labels: readonly string[],
  /** Red points by tab and panel. */
  redPoints: readonly (readonly (readonly RedPoint[])[])[],
  icons: readonly string[],
  enterFuncId: number,
  theme: 1 | 2,
];

export function tabRowsOf(tabs: readonly Tab[]): TabRow[] {
  const rows = groupBy(tabs, ({ enterFuncId }) => enterFuncId);
  return [...rows].map(([enterFuncId, unordered]) => {
    const ordered = [...unordered].sort((a, b) => (a.place ?? 0) - (b.place ?? 0));
    const row = [...groupBy(ordered, ({ label }) => label).values()].map(joined);
    return [
      row.map(({ panels }) => panels.map(([id]) => id)),
      row.map(({ label }) => label),
      row.map(({ panels }) => panels.map(([, ...names]) => names)),
      row.map(({ icon }) => icon),
      enterFuncId,
      1,
    ];
  });
}

/** The first one gives the picture. */
const joined = (tabs: readonly Tab[]): Pick<Tab, "label" | "icon" | "panels"> => ({
  label: tabs[0]?.label ?? "",
  icon: tabs[0]?.icon ?? "",
  panels: tabs.flatMap(({ panels }) => panels),
});

/** The tabs of all features, and the functions whose red points light for a panel too; filled as the game starts. */
export const tabs: Tab[] = [];
/** Pages of several rows that stand in one strip. */
export const strips: (readonly number[])[] = [];
export const collected = new Map<number, readonly number[]>();
