/*
 * Keeps which rune lies in which slot and answers what can be done with it. Server state enters
 * through save, which replaces the slots, derives the rest from them, tells the views and then
 * sets the red point. The questions are answered afresh from the bag, the tower progress and the
 * tables, so nothing derived from those goes stale between calls. Views also leave the chosen slot
 * here for others to read.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { getPropCountById } from "../common/costs";
import { getStoneTypeById } from "../common/itemIds";
import { ModulesUtil } from "../common/ModulesUtil";
import { RuneRefineCfg } from "../config/itemTables";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { RuneCopyModel } from "../rune_copy/RuneCopyModel";
import type { Runes } from "./messages";
import { isSlotOpen, isSpecialSlot, RUNE_BAG, SLOTS, slotTips, suitsSlot, unlockLayerOf } from "./slots";

const RUNES = 163;
export const allSlots: readonly number[] = Array.from({ length: SLOTS }, (_, i) => i + 1);

/** The runes that the role wears, and those that the player is about to resolve. */
export class RuneModel {
  static get instance(): RuneModel {
    return ModulesUtil.getInstance(RuneModel);
  }

  /**
   * Slot number to rune id; a missing entry and 0 both mean an empty slot.
   */
  slots: ReadonlyMap<number, number> = new Map();
  /**
   * The slot whose rune the inlay page shows, or 0 if it has none.
   */
  pitchRune = 0;
  /**
   * The slot that RuneCtrl.inlay will fill.
   */
  currClickPit = 0;
  firstSelect = 0;
  isSearchFirst = false;
  rflags: readonly number[] = [];
  resolveList = new Map<number, number>();
  commonPitTypeRecode: ReadonlyMap<number, boolean> = new Map();
  specialPitTypeRecode: ReadonlyMap<number, boolean> = new Map();

  get tips(): readonly string[] {
    return slotTips();
  }

  save([slots, filters]: Runes): void {
    // Must come first, as canRefine below reads the new slots.
    this.slots = new Map(slots);
    this.rflags = filters;
    // Collects the stone types worn in one kind of slot. Types not worn are absent rather than
    // false.
    const typesIn = (special: boolean) =>
      new Map(
        slots
          .filter(([slot, id]) => id > 0 && isSpecialSlot(slot) === special)
          .map(([, id]) => [getStoneTypeById(id), true]),
      );
    this.commonPitTypeRecode = typesIn(false);
    this.specialPitTypeRecode = typesIn(true);
    const worn = allSlots.filter((slot) => (this.slots.get(slot) ?? 0) > 0);
    // With runes in 2, 5 and 7 of which only 5 can be raised, this is 5; if none can, it is 2;
    // with no runes it is 0.
    this.firstSelect = worn.find((slot) => this.canRefine(slot)) ?? worn[0] ?? 0;
    this.isSearchFirst = this.firstSelect > 0;
    GlobalData.dispatcher.event("RUNE_UPDATE");
    this.checkRP();
  }

  isOpen(slot: number): boolean {
    return isSlotOpen(slot, RuneCopyModel.instance.finishLv);
  }

  /**
   * False for an empty slot and at the highest level, since neither has a cost. Holding exactly
   * the needed count is enough.
   */
  canRefine(slot: number): boolean {
    const [item = 0, count = 0] = RuneRefineCfg.instance.getCfgById(this.slots.get(slot) ?? 0)?.cost ?? [];
    return item > 0 && getPropCountById(item) >= count;
  }

  /** The runes of the bag that belong into a place, the best first; some of them only from a higher floor on. */
  runesFor(slot: number): ItemRecord[] {
    const quality = (id: number): number => RuneRefineCfg.instance.getCfgById(id)?.quality ?? 0;
    // filter makes a new array, so the sort leaves the bag's own order alone.
    return (BagModel.instance.getItemsByBagId(RUNE_BAG) ?? [])
      .filter(([id]) => suitsSlot(id, slot, this.slots))
      .sort(
        ([a], [b]) =>
          Number(this.isUnlocked(b)) - Number(this.isUnlocked(a)) ||
          quality(b) - quality(a) ||
          (b % 10_000) - (a % 10_000),
      );
  }

  isUnlocked(runeId: number): boolean {
    return RuneCopyModel.instance.finishLv >= unlockLayerOf(runeId);
  }

  /** Whether a place asks for the player: it is free and he has a rune for it, or he can raise the one in it. */
  needsAttention(slot: number): boolean {
    if (!this.isOpen(slot)) return false;
    // In a filled slot only raising counts; a better rune in the bag does not set the mark.
    if ((this.slots.get(slot) ?? 0) > 0) return this.canRefine(slot);
    return this.runesFor(slot).some(([id]) => this.isUnlocked(id));
  }

  checkRP(): void {
    // While the function is closed the point is switched off, whatever the slots say.
    const isOn = FuncOpenModel.instance.getFuncIsOpen(RUNES) && allSlots.some((slot) => this.needsAttention(slot));
    RedPointCtrl.instance.setRPProperty("runeRP", isOn);
  }
}
