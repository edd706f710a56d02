/*
 * Brings together the player's own escort, the first of the others and the three kinds to send.
 * Opening it asks the server for all it needs, and each FAIRY_UPDATE redraws the panel from
 * FairyModel. A timer set while redrawing asks for the others again, and the answer raises the
 * next update, which keeps the road filled.
 */
import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { FairyCtrl } from "./FairyCtrl";
import { FairyModel } from "./FairyModel";
import { SendState } from "./messages";
import { FairyViewUI } from "./ui/FairyViewUI";

/**
 * Window ids of the list of escorts and of the log.
 */
const [LIST, LOG] = [901861, 901862];
/** An old list may name one that has arrived already. */
const AGAIN_MS = 1000;

/** The player's own escort, somebody else's on the same road, and the kinds that can be sent. */
export class FairyPanel extends FairyViewUI {
  protected override initialize(): void {
    super.initialize();
    this.claimBtn.on("click", this, () => FairyCtrl.instance.claimReward());
    this.helpBtn.on("click", this, () => WindowManager.instance.open(LIST));
    this.logBtn.on("click", this, this.openLog);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FAIRY_UPDATE", this, this.showEscorts);
  }

  protected override removeListeners(): void {
    // Stops a pending request for the others when the panel lets go of its listeners.
    this.clearTimer(this, this.askOthers);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    const { instance: ctrl } = FairyCtrl;
    ctrl.getOwnEscort();
    ctrl.getFairyEscortList();
    ctrl.getLog();
    // The answers come later; until then this shows what the model already holds.
    this.showEscorts();
  }

  private showEscorts(): void {
    const { own, sendState, sendsLeft, escortListFull } = FairyModel.instance;
    this.own.setFairyData(own, true);
    // An empty list gives null, which hides the item.
    const [other = null] = escortListFull;
    this.other.setFairyData(other);
    // When it has arrived, the next one takes its place on the road.
    if (other) this.timerOnce(Math.max(AGAIN_MS, other[3] - GlobalData.serverTime), this, this.askOthers);
    // The three items take the first three rows in table order; a missing row becomes null.
    for (const [i, item] of [this.kind0, this.kind1, this.kind2].entries()) {
      item.data = DataCfg.rows("fairy")[i] ?? null;
    }
    const status = {
      [SendState.none]: sendsLeft > 0 ? "选择一名秘书，替你押送镖车" : "今日镖车已全部派出",
      [SendState.underWay]: "镖车正在路上",
      [SendState.arrived]: "镖车已平安抵达！",
    };
    this.statusTxt.text = status[sendState];
    // Held at 0, since more may have been sent than the limit now allows: 3 - 4 would show -1.
    this.leftTxt.text = `今日还可派出${Math.max(0, sendsLeft)}次`;
    this.claimBtn.visible = sendState === SendState.arrived;
  }

  /**
   * Runs when the shown escort is due, but not before a second has passed: with 90000 ms to go it
   * waits 90000, with 400 or a time already past it waits 1000. Without that floor a stale list
   * would set off one request after another.
   */
  private askOthers(): void {
    FairyCtrl.instance.getFairyEscortList();
  }

  private openLog(): void {
    // The log window opens just when there is an entry to show; an empty log gives a notice
    // instead.
    if (FairyModel.instance.log.length > 0) WindowManager.instance.openDialog(LOG);
    else SystemNoticeManager.instance.addNotice("暂无记录", true);
  }
}
