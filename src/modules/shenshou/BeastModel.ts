import { ModulesUtil } from "../common/ModulesUtil";
import type { BeastSlot, RefineEntry } from "./messages";

/** The slots of the beasts and their formation, as the server told them last. */
export class BeastModel {
  static get instance(): BeastModel {
    return ModulesUtil.getInstance(BeastModel);
  }

  /** Null before the server has told. */
  beastSlotList: readonly BeastSlot[] | null = null;
  divineBeastRefine: readonly [entries: readonly RefineEntry[]] | null = null;

  /** A slot that is new stands behind the others. Before the whole list has come there is nothing to add to. */
  saveSlot(slot: BeastSlot): void {
    const list = this.beastSlotList;
    if (!list) return;
    const isKnown = list.some(([id]) => id === slot[0]);
    this.beastSlotList = isKnown ? list.map((old) => (old[0] === slot[0] ? slot : old)) : [...list, slot];
  }

  saveRefine(entry: RefineEntry): void {
    const [entries = []] = this.divineBeastRefine ?? [];
    const isKnown = entries.some(([type]) => type === entry[0]);
    this.divineBeastRefine = [
      isKnown ? entries.map((old) => (old[0] === entry[0] ? entry : old)) : [...entries, entry],
    ];
  }
}
