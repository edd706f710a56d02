/*
 * Draws one day in the event's row of days: its number, how many tasks are done, and a dot if
 * something is due. The panel must set func and then call setData again, since the counts depend
 * on the event. Model updates redraw it afterwards.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlayerModel } from "../player/PlayerModel";
import { CenbotresModel } from "./CenbotresModel";
import { CenbotresDateItemUI } from "./ui/parts";

/** A day of the event; its list says of which one. */
export class CenbotresDateItem extends CenbotresDateItemUI {
  func = 0;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "CENBOTRES_EVENT_AWARDUPDATE", this, this.refresh);
  }

  override setData(day: number | null): void {
    super.setData(day);
    this.refresh();
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.img_sel1.visible = value;
  }

  private refresh(): void {
    const day = this.data ?? 0;
    const { instance: model } = CenbotresModel;
    const isOpen = day <= PlayerModel.instance.openDay;
    this.lb_day.text = `第${day}天`;
    this.img_bg.skin = `shangyehua/btn_syh_yeqian${isOpen ? "huang" : "hong"}.png`;
    // On open day 3, day 4 reads as locked and gets no dot, whatever the model holds for it.
    this.lb_num.text = isOpen ? `${model.doneOn(this.func, day)}/${model.rowsOf(this.func, day).length}` : "未解锁";
    this.img_dot.visible = isOpen && model.hasDue(this.func, day);
  }
}
