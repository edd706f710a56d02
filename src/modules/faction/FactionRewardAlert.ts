/*
 * Lists the items just won and offers another round at the same place. The opening parameter
 * settles the mode, kept as grade, and both the price shown and the draw itself depend on it. The
 * price is worked out again at the click, so items spent or gained since the opening are counted.
 */
import { openLackPropAlert } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { getIconById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { TreasureCfg } from "../config/TreasureCfg";
import type { ItemRecord } from "../player/messages";
import { treasureFacts } from "../treasure/facts";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import { WHEEL_COST } from "./rules";
import { FactionRewardAlertUI } from "./ui/FactionRewardAlertUI";

const TEN = 10;
const TRIAL_HUNT = 2;
const EQUIPMENT_HUNT = 0;

type Param =
  readonly [items: readonly ItemRecord[], kind: 1] | readonly [items: readonly ItemRecord[], 2, grade: number];

/** What several draws at once have brought, and the way to draw again: at the clan's wheel, or in the trials' hunt. */
export class FactionRewardAlert extends FactionRewardAlertUI {
  /** Of the trials' hunt; null for the wheel. */
  private grade: number | null = null;

  protected override initialize(): void {
    super.initialize();
    this.cj10.on("click", this, this.drawAgain);
  }

  protected override setOpenParam(param: Param | null): void {
    if (!param) return;
    this.list.array = param[0];
    // Set before cost is read below, since the getter chooses its price by it. Grade 0 is a real
    // grade, which is why the mode is tested against null and not by truth.
    this.grade = param[1] === TRIAL_HUNT ? param[2] : null;
    const [itemId, price] = this.cost;
    this.costImg.skin = getIconById(itemId);
    this.costVal.text = `${getPropCountById(itemId)}/${price}`;
    this.cj10.label = this.grade === null ? "抽奖十次" : this.grade === 0 ? "寻宝1次" : "寻宝10次";
  }

  private get cost(): readonly [itemId: number, count: number] {
    if (this.grade !== null) return TreasureCfg.instance.getItemConditionByGrad(EQUIPMENT_HUNT, this.grade);
    const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(WHEEL_COST) ?? [];
    // The parameter holds the price of one draw: a count of 3 asks for 30 items here.
    return [itemId, TEN * count];
  }

  private drawAgain(): void {
    const [itemId, price] = this.cost;
    const missing = price - getPropCountById(itemId);
    if (this.grade !== null) treasureFacts.drawInTrials(this.grade);
    else if (missing > 0 && FactionModel.instance.dialInfo) {
      openLackPropAlert(itemId, missing);
      // Leaves before close, so the dialog stays open behind the offer to get the missing items.
      return;
    } else FactionCtrl.instance.factionTurn(TEN);
    this.close();
  }
}
