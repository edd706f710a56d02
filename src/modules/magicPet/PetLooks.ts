/*
 * Keeps the owned looks of one kind with their stars, and answers what each costs, gives and
 * whether it can rise. The model creates one object for illusions and one for circles; what
 * differs between them comes in through the table. Its entries are functions, so config rows and
 * the worn look are read at the time of each question. Until store is called nothing is owned and
 * hasInfo is false.
 */
import type { AttrPair } from "../../utils/attr/attributes";
import { getPropCountById } from "../common/costs";
import { worthOf } from "../common/worth";
import type { LookRow, Looks } from "../growthLine/looks";
import type { TipModel } from "../item/tipModels";
import type { Cost } from "../widgets/CostSlot";
import type { PetLook } from "./messages";

interface LookTable {
  readonly groups: () => number[][];
  readonly row: (showId: number, star: number) => LookRow | null | undefined;
  /** The tab of the look that an item raises; -1 for none. */
  readonly tabOf: (itemId: number) => number;
  /** The one that is worn. */
  readonly shown: () => number;
}

/** The illusions of the spirit pet, or its circles. */
export class PetLooks implements Looks {
  owned: ReadonlyMap<number, PetLook> = new Map();
  lookPower = 0;
  attrs: readonly AttrPair[] = [];
  hasInfo = false;

  constructor(private readonly table: LookTable) {}

  store(owned: readonly PetLook[], power: number, attrs: readonly AttrPair[]): void {
    // Replaces the whole map, so a look that is absent from the new list is no longer owned.
    // Should an id come twice, the later record wins.
    this.owned = new Map(owned.map((look) => [look[0], look]));
    this.lookPower = power;
    this.attrs = attrs;
    this.hasInfo = true;
  }

  get lookGroups(): number[][] {
    return this.table.groups();
  }

  lookRow(showId: number, star: number): LookRow | null {
    return this.table.row(showId, star) ?? null;
  }

  starOf(showId: number): number {
    // A look that isn't owned counts as star 0, so row 0 holds the cost of activating it.
    return this.owned.get(showId)?.[1] ?? 0;
  }

  lookCost(showId: number): Cost {
    const [itemId = 0, count = 0] = this.lookRow(showId, this.starOf(showId))?.cost ?? [];
    return [itemId, count];
  }

  isLookReady(showId: number): boolean {
    return this.judge(showId, this.starOf(showId));
  }

  /** Whether a look can rise from this star now. */
  judge(showId: number, star: number): boolean {
    const [itemId = 0, count = 0] = this.lookRow(showId, star)?.cost ?? [];
    // The cost stands in the row of the current star, while the next row just has to exist: from
    // star 2 the price is in row 2, and without a row 3 the look can't rise.
    return !!this.lookRow(showId, star + 1) && getPropCountById(itemId) >= count;
  }

  isShown(showId: number): boolean {
    return this.table.shown() === showId;
  }

  appearanceOf(showId: number): number {
    return showId;
  }

  wayTo(showId: number): string[] {
    return this.lookRow(showId, 0)?.wayText.split("#") ?? [];
  }

  panDuanpingzhi(itemId: number): number {
    return this.table.tabOf(itemId);
  }

  /** What the tip of an item tells of the look that it raises. */
  tipOf(showId: number): TipModel {
    const starLv = this.starOf(showId);
    // The tip tells of the star to come: an unowned look shows row 1. At the last star there is no
    // such row, so the attributes are empty.
    const { attrs = [] } = this.lookRow(showId, starLv + 1) ?? {};
    return { attrs, showId, power: worthOf(attrs), shenjia: 0, type: 0, isActive: starLv > 0, starLv, itemId: 0 };
  }
}
