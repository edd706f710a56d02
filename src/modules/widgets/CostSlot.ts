import { GlobalData } from "../../base/GlobalData";
import { openLackPropAlert } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { bigNumToString } from "../common/numbers";
import { BaseItem } from "../item/BaseItem";

export type Cost = readonly [itemId: number, needed: number, ...more: readonly number[]];

const ENOUGH = "#ffffff";
const SHORT = "#ff7462";

/** What a step costs: the item, and below it what the player holds beside what is needed. Follows the bag. */
export class CostSlot extends BaseItem {
  private cost: Cost = [0, 0];

  protected override initialize(): void {
    super.initialize();
    this._numTxt.pos(-50, 103).width = 200;
    this._numTxt.align = "center";
    this._numTxt.fontSize = 26;
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const change of ["BAG_UPDATE", "BAG_DATA_GOT", "PLAYER_UPDATE_MONEY"] as const) {
      this.addAutoListener(GlobalData.dispatcher, change, this, this.count);
    }
    this.count();
  }

  /** What is held beyond what is needed; below 0 something is missing. */
  get numDiff(): number {
    const [itemId, needed] = this.cost;
    return getPropCountById(itemId) - needed;
  }

  setCost(cost: Cost): void {
    this.cost = cost;
    this.dataSource = [cost[0], 0, 0, null];
    this.count();
  }

  /** Takes the step when it can be paid, else shows how to get what is missing. */
  pay(step: () => void): void {
    const { numDiff } = this;
    if (numDiff >= 0) step();
    else openLackPropAlert(this.cost[0], -numDiff);
  }

  private count(): void {
    const [itemId, needed] = this.cost;
    if (itemId === 0) return;
    const held = getPropCountById(itemId);
    this.setNum(`${bigNumToString(held)}/${bigNumToString(needed)}`, held >= needed ? ENOUGH : SHORT);
    this.event("change");
  }
}
