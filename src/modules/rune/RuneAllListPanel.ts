/*
 * Draws one entry of the rune overview: a heading, whether the floor is reached, and up to five
 * runes, greyed while it is not.
 */
import { ItemRuneCfg } from "../config/ItemRuneCfg";
import { RuneCopyModel } from "../rune_copy/RuneCopyModel";
import { RuneAllListUI } from "./ui/RuneAllListUI";

const CORE = -1;

/** A floor of the rune tower with the runes that it unlocks. Core runes stand together, whatever unlocks them. */
export class RuneAllListPanel extends RuneAllListUI {
  override setData(layer: number | null): void {
    super.setData(layer);
    if (layer === null) return;
    const runes = ItemRuneCfg.instance.getCfgByUnlock(layer) ?? [];
    // The core group has no floor of its own, so its lowest one counts: runes of floors 30 and 45
    // open the group at 30.
    const floor = layer === CORE ? Math.min(...runes.map((rune) => rune.layer)) : layer;
    const isOpen = RuneCopyModel.instance.finishLv >= floor;
    this.layerTxt.text = layer === CORE ? "核心灵宝" : layer === 0 ? "初始灵宝" : `灵宝塔${layer}层`;
    this.stateTxt.text = isOpen ? "已解锁" : `通关${floor}层解锁`;
    this.stateTxt.color = isOpen ? "#2be45c" : "#b8bfc9";
    for (const [i, item] of [this.rune0, this.rune1, this.rune2, this.rune3, this.rune4].entries()) {
      const rune = runes[i];
      // List entries may be reused, so places without a rune are hidden and emptied.
      item.visible = rune !== undefined;
      item.dataSource = rune ? [rune.id + 1, 1, 0, null] : null;
      item.gray = !isOpen;
      item.numVisible = false;
    }
  }
}
