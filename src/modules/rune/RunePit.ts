/*
 * Draws one slot of the inlay page and answers touches that the page's selection does not take. It
 * keeps no rune itself: draw reads everything from RuneModel by slot number and runs again when
 * runes, bag or tower progress change. Opening the bag for an empty slot happens here, while
 * choosing a filled one is left to the panel's button group.
 */
import { GlobalData } from "../../base/GlobalData";
import { getIconById } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RuneModel } from "./RuneModel";
import { layersOfSlots } from "./slots";
import { RuneInlayItemUI } from "./ui/RuneInlayItemUI";

const BAG = 137;

/** One of the player's own places for runes. */
export class RunePit extends RuneInlayItemUI {
  /**
   * The slot number from 1, set by RuneInlayPanel; 0 stands for no slot until then.
   */
  type = 0;
  selected = false;

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "RUNE_INALY_SELECT", this, (index) => {
      // The event carries an index from 0, so slot 3 lights up on index 2.
      this.frameImg.visible = index === this.type - 1;
    });
    this.addAutoListener(dispatcher, "RUNE_UPDATE", this, this.draw);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.draw);
    this.addAutoListener(dispatcher, "RUNE_COPY_UPDATE", this, this.draw);
    this.addAutoListener(this, "click", this, this.touched);
  }

  draw(): void {
    const model = RuneModel.instance;
    const rune = model.slots.get(this.type) ?? 0;
    const isOpen = model.isOpen(this.type);
    this.lockImg.visible = !isOpen;
    this.addBtn.visible = isOpen && rune === 0;
    // The level box is hidden with the icon, so the `Lv.0` of an empty slot is not seen.
    this.iconImg.visible = this.lvBox.visible = rune > 0;
    if (rune > 0) this.iconImg.skin = getIconById(rune, false);
    this.lvTxt.text = `Lv.${rune % 10_000}`;
    this.dotImg.visible = model.needsAttention(this.type);
  }

  /** An empty place asks for a rune, a locked one says what opens it. */
  private touched(): void {
    const model = RuneModel.instance;
    if (!model.isOpen(this.type)) {
      // A slot without a known floor gets the plain notice that it is not open yet.
      const layer = layersOfSlots(model.tips).get(this.type);
      SystemNoticeManager.instance.addNotice(layer === undefined ? "尚未开启" : `通关灵宝塔${layer}层解锁`, true);
    } else if (!model.slots.get(this.type)) WindowManager.instance.openDialog(BAG, this.type);
  }
}
