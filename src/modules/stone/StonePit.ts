import { getColorById, getNameById, setItemIcon } from "../common/items";
import { StonePitUI } from "./ui/StonePitUI";

interface PitFace {
  readonly gemId: number;
  /** The bag holds something for it. */
  readonly canFill: boolean;
  readonly canRise: boolean;
  readonly isChosen: boolean;
}

/** A pit in a piece of equipment, with the gem in it or the hint that one fits. */
export class StonePit extends StonePitUI {
  show({ gemId, canFill, canRise, isChosen }: PitFace): void {
    const hasGem = gemId > 0;
    this.iconImg.visible = this.nameTxt.visible = hasGem;
    this.addImg.visible = !hasGem;
    this.hintTxt.visible = !hasGem && canFill;
    this.arrImg.visible = hasGem && (canFill || canRise);
    this.redImg.visible = canFill || canRise;
    this.bgImg.skin = `stone/frame_dz_baoshi${isChosen ? 1 : 0}.png`;
    if (!hasGem) return;
    setItemIcon(this.iconImg, gemId);
    this.nameTxt.text = getNameById(gemId);
    this.nameTxt.color = getColorById(gemId);
  }
}
