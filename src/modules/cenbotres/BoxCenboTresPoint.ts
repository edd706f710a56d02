/*
 * Shows one milestone of an event's points and claims it on a tap. The panel that creates it
 * passes in the item and the number, then names the milestone by event and index; the row itself
 * is looked up anew in the model at each redraw. Model updates redraw the picture, the mark for
 * claimed rewards and the red dot.
 */
import { GlobalData } from "../../base/GlobalData";
import type { ItemRecord } from "../player/messages";
import { CenboTresCtrl } from "./CenboTresCtrl";
import { CenbotresModel, REACHED } from "./CenbotresModel";
import { BoxCenboTresPointUI } from "./ui/parts";

/** A reward for the points of all days. */
export class BoxCenboTresPoint extends BoxCenboTresPointUI {
  /**
   * Null until updateTopAwardState has run; claim does nothing while it is null.
   */
  private milestone: readonly [func: number, index: number] | null = null;

  protected override initialize(): void {
    super.initialize();
    this.ui_baseitem.on("click", this, this.claim);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "CENBOTRES_EVENT_AWARDUPDATE", this, this.refresh);
  }

  setAwardData(item: ItemRecord, scale = 0.6): void {
    this.ui_baseitem.dataSource = item;
    this.ui_baseitem.scale(scale, scale);
  }

  setTxt(points: number): void {
    this.txt_prgnum1.text = `${points}`;
  }

  setBigbgShow(flag: boolean): void {
    this.box_bigbg.visible = flag;
  }

  updateTopAwardState(func: number, index: number): void {
    this.milestone = [func, index];
    this.refresh();
  }

  private get row() {
    const [func = 0, index = 0] = this.milestone ?? [];
    // Day 0 holds the milestones, so index counts within the rows of that day.
    return CenbotresModel.instance.rowsOf(func, 0)[index];
  }

  private refresh(): void {
    const { row } = this;
    const { instance: model } = CenbotresModel;
    // A reward already claimed still counts as reached here, so the progress picture stays lit
    // while only the dot goes out.
    const isReached = row !== undefined && model.getTask(row.id)?.[1] === REACHED;
    const isTaken = row !== undefined && model.isTaken(row.id);
    this.img_prgsatat1.skin = `shangyehua/img_syh_jindu${isReached ? 1 : 0}.png`;
    this.img_yiwancheng.visible = isTaken;
    this.img_rp.visible = isReached && !isTaken;
    // A tap claims what is due, and tells of everything else.
    this.ui_baseitem.needTip = !this.img_rp.visible;
  }

  private claim(): void {
    const { row, milestone } = this;
    if (row && milestone && CenbotresModel.instance.isDue(row)) {
      CenboTresCtrl.instance.ActivitySevenDayRewardReq(milestone[0], row.id);
    }
  }
}
