/*
 * Draws one body in the panel's list and opens its training dialog on a click. The cell's data is
 * just the type number; name, level, openness and red dot are read from the model whenever data is
 * set. A closed body shows the condition for opening it instead of its level, and a click repeats
 * that as a notice.
 */
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { OPENS_NEXT, STEPS } from "./bodies";
import { GoldBodyModel } from "./GoldBodyModel";
import { GoldBodyCellUI } from "./ui/GoldBodyViewUI";

const PROGRESS = 901011;

/** One golden body, by its type. */
export class GoldBodyCell extends GoldBodyCellUI {
  override setData(type: number | null): void {
    super.setData(type);
    if (type === null) return;
    const model = GoldBodyModel.instance;
    const level = model.getNowLvById(type);
    const isOpen = model.checkOpenById(type);
    this.bodyImg.skin = `gold_body/icon_jinshen_${type}.png`;
    this.bodyImg.gray = !isOpen;
    this.nameTxt.text = model.getNameById(type);
    // Level 23 reads as 2重3星: the tens are full stages, the rest are steps into the next one.
    this.levelTxt.text = isOpen ? `${Math.floor(level / STEPS)}重${level % STEPS}星` : this.condition(type);
    this.redImg.visible = model.checkCanTrainingById(type);
  }

  override clickHandler(): void {
    const type = this.data ?? 0;
    if (GoldBodyModel.instance.checkOpenById(type)) WindowManager.instance.openDialog(PROGRESS, type);
    else SystemNoticeManager.instance.addNotice(this.condition(type), true);
  }

  /**
   * Names the body before this one, so it needs a type of at least 1. Type 0 counts as open in the
   * model and never gets here.
   */
  private condition(type: number): string {
    return `${GoldBodyModel.instance.getNameById(type - 1)}达${OPENS_NEXT / STEPS}重开启`;
  }
}
