import { openBagItemTip } from "../bag/BagUtil";
import { getNameById } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { EYE } from "./arrays";
import type { ArraySlot } from "./realm";
import { PLACE } from "./realmWindows";
import { FivewalkGroupItemUI } from "./ui/FivewalkGroupItemUI";

/** A place of an array with what lies in it. One that can't be changed only tells what that is. */
export class FivewalkGroupItem extends FivewalkGroupItemUI {
  private slot: ArraySlot = [0, 0, 0];
  private element = 1;
  private isOpen = true;

  protected override initialize(): void {
    super.initialize();
    this.item.nameVisible = false;
    this.item.needTip = false;
    this.on("click", this, this.tapped);
  }

  show(slot: ArraySlot, element: number, isOpen = true): void {
    this.slot = slot;
    this.element = element;
    this.isOpen = isOpen;
    const [place, itemId, level] = slot;
    const name = place === EYE ? "阵眼" : "阵枢";
    const isFilled = itemId > 0;
    this.rp.visible = false;
    this.bgImg.skin = place === EYE ? `wuxingyangcheng/img_wxyc_zhenyan0${element}.png` : "";
    this.item.visible = isFilled;
    this.addImg.visible = !isFilled;
    this.lvTex.text = isFilled && isOpen ? `+${level}` : "";
    this.nameTex.text = isFilled ? `${name}：${getNameById(itemId)}` : name;
    if (isFilled) this.item.dataSource = [itemId, 1, 0, null];
  }

  private tapped(): void {
    const [place, itemId] = this.slot;
    if (this.isOpen) WindowManager.instance.openDialog(PLACE, [this.element, place]);
    else if (itemId > 0) openBagItemTip([itemId, 1, 0, null]);
  }
}
