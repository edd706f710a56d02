import type { Cost } from "../widgets/CostSlot";

/** Appearances that items activate and raise by stars, of which one is worn. */
export interface Looks {
  readonly hasInfo: boolean;
  /** By the tabs of their qualities; a single list has no tabs. */
  readonly lookGroups: readonly (readonly number[])[];
  /** What all of them give together. */
  readonly lookPower: number;
  /** 0 until it is activated. */
  starOf(showId: number): number;
  /** Whether its next star, or its activation, can be paid. */
  isLookReady(showId: number): boolean;
  /** The tab of the look that an item activates or raises; -1 when no look needs the item. */
  panDuanpingzhi(itemId: number): number;
  lookCost(showId: number): Cost;
  lookRow(showId: number, star: number): LookRow | null;
  isShown(showId: number): boolean;
  /** How it appears on who wears it. */
  appearanceOf(showId: number): number;
  /** How it can be got, part by part. */
  wayTo(showId: number): string[];
}

export interface LookRow {
  readonly cost: readonly number[];
  readonly wayText: string;
  readonly attrs: readonly (readonly [id: number, value: number])[];
}
