/*
 * Draws one rune record in the choice for a slot and sends it off to be inlaid. Its uid and the
 * tower progress decide which of three marks is seen.
 */
import { AttrUtil } from "../common/AttrUtil";
import { getColorById, getIconById, getNameById } from "../common/items";
import { RuneRefineCfg } from "../config/itemTables";
import type { ItemRecord } from "../player/messages";
import { RuneCtrl } from "./RuneCtrl";
import { RuneModel } from "./RuneModel";
import { unlockLayerOf } from "./slots";
import { RuneBagItemUI } from "./ui/RuneBagItemUI";

/** A rune that fits the place. The one that lies in it has no number in the bag. */
export class RuneBagItem extends RuneBagItemUI {
  protected override addListeners(): void {
    super.addListeners();
    // The uid is read at the click, so an entry that has since been given another record sends the
    // right one.
    this.addAutoListener(this.inalyBtn, "click", this, () => this.put(this.data?.[2] ?? 0));
  }

  protected put(uid: number): void {
    RuneCtrl.instance.inlay(uid);
  }

  protected isUsable(runeId: number): boolean {
    return RuneModel.instance.isUnlocked(runeId);
  }

  override setData(record: ItemRecord | null): void {
    super.setData(record);
    if (!record) return;
    const [id, , uid] = record;
    const isUnlocked = this.isUsable(id);
    this.iconImg.skin = getIconById(id, false);
    // The last four digits of a rune id are its level: 4010012 is level 12.
    this.attTxt.text = `${getNameById(id)} ${id % 10_000}级`;
    this.attTxt.color = getColorById(id);
    const attrs = RuneRefineCfg.instance.getCfgById(id)?.attrs ?? [];
    for (const [i, text] of [this.attNameTxt_0, this.attNameTxt_1].entries()) {
      const attr = attrs[i];
      text.text = attr ? AttrUtil.getResultByAttr(attr).join("：") : "";
    }
    // Exactly one of the three shows: uid 0 gives the hint, uid 57 the button if the rune is
    // unlocked, otherwise the lock text.
    this.hintTxt.visible = uid === 0;
    this.inalyBtn.visible = uid > 0 && isUnlocked;
    this.lockTxt.visible = uid > 0 && !isUnlocked;
    this.lockTxt.text = `灵宝塔${unlockLayerOf(id)}层解锁`;
  }
}
