import { Easing } from "../../../engine/time/Tween";
import { TipCompitemList } from "../../itemTip/comp/TipCompitemList";
import type { TipItemCell } from "../../itemTip/ui/TipCompItemListUI";
import type { Entrance } from "../Entrance";

const HALF = 50;
const POP_MS = 260;
const STEP_MS = 110;
/** However many there are, nobody waits longer for the last one. */
const ALL_MS = 1200;

/** Rewards, which jump in one by one. */
export class CompItemList extends TipCompitemList {
  animIn(entrance: Entrance): void {
    const { array } = this.list;
    const step = Math.min(STEP_MS, ALL_MS / array.length);
    for (let i = 0; i < array.length; i++) {
      const { item } = this.list.getCell(i) as TipItemCell;
      item.anchorX = item.anchorY = 0.5;
      item.pos(HALF, HALF);
      entrance.bring(item, { alpha: 0, scaleX: 0.2, scaleY: 0.2 }, POP_MS, Easing.Back.Out).pause(step);
    }
  }
}
