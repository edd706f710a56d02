/*
 * Shows one place of the appraiser's table as empty, queued, running or done, and acts on taps
 * accordingly. show takes the place's record and sets every part from it; for a running one it
 * also starts a timer, whose tick renews the time left and the bar. Taps read the record last
 * shown, so the owner has to call show again whenever the record changes.
 */
import { GlobalData } from "../../base/GlobalData";
import { openLackPropAlert } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { getColorById, getIconById, getNameById } from "../common/items";
import { msToHHMMSS } from "../common/timeFormats";
import { collectionIdentifyCfg } from "../config/collectionIdentifyCfg";
import { WindowManager } from "../core/WindowManager";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { appraisalMs, SPEED_UP_PRICE } from "./appraisal";
import { CollectionModel } from "./CollectionModel";
import { collectionCtrl } from "./collectionCtrl";
import { type SlotRecord, SlotState } from "./messages";
import { AppraisalSlotUI } from "./ui/AppraisalSlotUI";

const ADD = 901456;
const SECOND = 1000;
const [PLAIN, DONE] = ["#b8bfc9", "#2be45c"];

/** A place on the appraiser's table. */
export class AppraisalSlot extends AppraisalSlotUI {
  /**
   * Sent with the claim and speed-up requests, so the owner must set it to the place that this
   * slot shows.
   */
  place = 0;
  private slot: SlotRecord = [SlotState.waiting, 0, 0, 0];
  private progress!: ProgressBarCtrl;

  protected override initialize(): void {
    super.initialize();
    this.progress = ProgressBarCtrl.createProgressBar(this.bar, this.bar.width);
    const [currency, price] = SPEED_UP_PRICE;
    this.priceImg.skin = getIconById(currency, true);
    this.priceTxt.text = `${price}`;
    this.btn.on("click", this, this.tapped);
    this.addBtn.on("click", this, this.tapped);
  }

  show(slot: SlotRecord): void {
    this.slot = slot;
    const [state, , itemId] = slot;
    const [isEmpty, isRunning, isDone] = [itemId === 0, state === SlotState.running, state === SlotState.done];
    this.item.visible = !isEmpty;
    this.addBtn.visible = isEmpty;
    if (!isEmpty) this.item.dataSource = [itemId, 1, 0, null];
    this.item.nameVisible = false;
    this.nameTxt.text = isEmpty ? "空置的鉴宝台" : getNameById(itemId);
    this.nameTxt.color = isEmpty ? PLAIN : getColorById(itemId);
    this.stateTxt.text = isDone ? "鉴定完成，揭晓藏品吧" : isEmpty ? "放入古物即可开始鉴定" : "排队等候鉴定";
    this.stateTxt.color = isDone ? DONE : PLAIN;
    // A queued item, present but neither running nor done, has no button at all.
    this.btn.visible = isEmpty || isRunning || isDone;
    this.btn.label = isDone ? "领取" : isRunning ? "加速" : "放入";
    // An empty place gets a dot only if list 0 of the model has something in it.
    this.dot.visible = isDone || (isEmpty && CollectionModel.instance.getListData(0).length > 0);
    this.barBg.visible = this.priceImg.visible = this.priceTxt.visible = isRunning;
    // Stopped before anything else, so a slot shown twice never has two timers and one that is no
    // longer running stops counting.
    this.clearTimer(this, this.tick);
    if (!isRunning) return;
    this.timerLoop(SECOND, this, this.tick);
    this.tick();
  }

  /**
   * With a total of 7,200,000 ms and 1,800,000 left, the bar stands at 5,400,000, three quarters
   * full. Past the end the rest stays at 0 and the bar full until a new record is shown. The lower
   * bound on the value covers a rest longer than the total.
   */
  private tick(): void {
    const [, , itemId, end] = this.slot;
    const rest = Math.max(0, end - GlobalData.serverTime);
    const total = appraisalMs(
      collectionIdentifyCfg.instance.getCfgByItem(itemId)?.hours ?? 0,
      CollectionModel.instance._level,
    );
    this.stateTxt.text = `鉴定中 ${msToHHMMSS(rest)}`;
    this.progress.maxValue = total;
    this.progress.value = Math.max(0, total - rest);
  }

  /**
   * Emptiness is tested first, whatever the state says. Since a queued place shows neither button,
   * the last branch is reached by running ones.
   */
  private tapped(): void {
    const [state, , itemId] = this.slot;
    if (itemId === 0) WindowManager.instance.openDialog(ADD);
    else if (state === SlotState.done) collectionCtrl.instance.CollectionIdentifyAward(this.place);
    else this.speedUp();
  }

  private speedUp(): void {
    const [currency, price] = SPEED_UP_PRICE;
    // With a price of 100 and 70 in hand, the alert is told that 30 are missing and no request
    // goes out.
    const missing = price - getPropCountById(currency);
    if (missing > 0) openLackPropAlert(currency, missing);
    else collectionCtrl.instance.CollectionIdentify(this.place);
  }
}
