/*
 * Lists the one-time bonuses of one golden body and marks those its level has reached. The type
 * passed on opening picks the title, the level and the bonus table; each table entry becomes a
 * pair that a list cell draws.
 */
import { GoldBodyRefineCfg } from "../config/GoldBodyRefineCfg";
import { STEPS } from "./bodies";
import { bonusText } from "./bonusText";
import { GoldBodyModel } from "./GoldBodyModel";
import { GoldBodyAlertUI } from "./ui/GoldBodyAlertUI";

/** All that the stages of a golden body give once. */
export class GoldBodyAlert extends GoldBodyAlertUI {
  /**
   * An entry at 9 reads as stage floor((9 + 1) / 10) = 1 and is marked once the level is 9 or
   * more. A type without bonuses gives an empty list.
   */
  protected override setOpenParam(type: number | null): void {
    if (type === null) return;
    const model = GoldBodyModel.instance;
    const level = model.getNowLvById(type);
    this.titleTxt.text = model.getNameById(type);
    this.list.array = [...(GoldBodyRefineCfg.instance.getLevelBuff(type) ?? [])].map(([at, bonus]) => [
      level >= at,
      bonusText(Math.floor((at + 1) / STEPS), "阶", bonus),
    ]);
    this.list.scrollTo(0);
  }
}
