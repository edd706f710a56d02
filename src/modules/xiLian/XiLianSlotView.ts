/*
 * Draws one attribute row in a state chosen from the slot tuple: null gives the open button and
 * its price or condition, attribute 0 a placeholder, and a positive attribute its name and value
 * in the colour of its grade. Each call of show sets buttons, text and colour anew, so a row can
 * pass from one state to another.
 */
import { Tween } from "../../engine/time/Tween";
import { AttrUtil } from "../common/AttrUtil";
import { getColorByQuality } from "../common/colours";
import type { XiLianSlot } from "./messages";
import { LAST_SLOT, openingCost, svipOfLastSlot } from "./rules";
import { XiLianSlotUI } from "./ui/XiLianSlotUI";

const PLAIN = "#8d99a3";

const FLASH_MS = 350;

/** One of a part's attributes: closed, waiting for its first roll, or refined. */
export class XiLianSlotView extends XiLianSlotUI {
  /** What it shows is new. */
  flash(): void {
    this.attrTxt.alpha = 0;
    new Tween(this.attrTxt).to({ alpha: 1 }, FLASH_MS).start();
  }

  show(place: number, slot: XiLianSlot, isFree: boolean): void {
    const isRolled = !!slot && slot[0] > 0;
    this.openBtn.visible = slot === null;
    this.lockBtn.visible = isRolled;
    this.lockBtn.skin = `xiLian/btn_suo_${slot?.[3] ? 1 : 0}.png`;
    if (isRolled) {
      const [name, value] = AttrUtil.getResultByAttr([slot[0], slot[1]]);
      this.attrTxt.text = `${name} +${value}`;
      // The colour index is one below the grade: grade 6 asks for colour 5.
      this.attrTxt.color = getColorByQuality(slot[2] - 1);
      return;
    }
    this.attrTxt.text = slot ? "洗炼后获得属性" : closedText(place, isFree);
    this.attrTxt.color = PLAIN;
  }
}

function closedText(place: number, isFree: boolean): string {
  if (isFree) return place === 0 ? "免费开启" : "未开启";
  return place === LAST_SLOT ? `SVIP${svipOfLastSlot()}开启` : `${openingCost(place)}绑钻开启`;
}
