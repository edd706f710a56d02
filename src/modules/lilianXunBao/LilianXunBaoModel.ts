/*
 * Decides whether a draw can be paid for and hands it to the treasure module. The free draw covers
 * grade 0 only; otherwise what the player holds is compared with the configured cost, and that one
 * check serves both the red dot and the draw. The free flag is written from outside and must be
 * current before checkRP runs.
 */
import { BagModel } from "../bag/BagModel";
import { openLackPropAlert } from "../bag/BagUtil";
import { ModulesUtil } from "../common/ModulesUtil";
import { TreasureCfg } from "../config/TreasureCfg";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { EQUIPMENT_HUNT } from "../treasure/hunts";
import { TreasureCtrl } from "../treasure/TreasureCtrl";

export const TRIAL_HUNT = 20420;

/** The hunt for equipment as the trials offer it, with a free draw of its own. */
export class LilianXunBaoModel {
  static get instance(): LilianXunBaoModel {
    return ModulesUtil.getInstance(LilianXunBaoModel);
  }

  isFree = false;

  redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(TRIAL_HUNT, "lilian_xunbaoRp");
  }

  checkRP(): void {
    RedPointCtrl.instance.setRPProperty("lilian_xunbaoRp", this.isFree || this.checkCondition(0));
  }

  checkCondition(grade: number, showTip = false): boolean {
    const [itemId] = costOf(grade);
    // A configured count below 1 still demands one item. With a count of 10 and 7 held, 3 are
    // missing.
    const missing = Math.max(1, this.getCountCost(grade)) - heldOf(itemId);
    if (missing > 0 && showTip) openLackPropAlert(itemId, missing);
    return missing <= 0;
  }

  xunbao(grade: number): void {
    // The free draw is tested first, so no shortage alert opens while it applies.
    const isPaid = (this.isFree && grade === 0) || this.checkCondition(grade, true);
    if (isPaid) TreasureCtrl.instance.runXunbao(EQUIPMENT_HUNT, grade);
  }

  getCountCost(grade: number): number {
    return costOf(grade)[1];
  }

  getMaxCount(): number {
    return Math.max(1, ...[1, 2].map((grade) => heldOf(costOf(grade)[0])));
  }
}

const costOf = (grade: number) => TreasureCfg.instance.getItemConditionByGrad(EQUIPMENT_HUNT, grade);

/**
 * A currency balance of 0 falls through to the count in the bag.
 */
const heldOf = (itemId: number): number =>
  PlayerModel.instance.getCurrencyById(itemId) || BagModel.instance.getItemCountById(itemId);
