/*
 * Shows the carnival page: tasks that bring points on the left, grades that points unlock on the
 * right. The rows come from the config tables and their states from TheCarnivalModel, joined by id
 * or grade. Opening draws what the model holds and asks for fresh info; each update event then
 * sorts and draws everything again, while a timer refreshes only the time once a second.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { COLOR_RED } from "../common/colours";
import { formatItemData } from "../common/items";
import { timeStampToDayHourMin } from "../common/timeFormats";
import { DataCfg } from "../config/DataCfg";
import { fillSlots } from "../item/fillSlots";
import { leaveFor } from "../item/getWays";
import { ClaimState } from "../widgets/Claimable";
import { claimLook } from "../widgets/claimLook";
import { TheCarnivalCtrl } from "./TheCarnivalCtrl";
import { TheCarnivalModel } from "./TheCarnivalModel";
import { TheCarnivalItemUI, TheCarnivalTaskItemUI, TheCarnivalViewUI } from "./ui/TheCarnivalViewUI";

const SECOND = 1000;
const GREY = "#b8bfc9";

class TheCarnivalTaskItem extends TheCarnivalTaskItemUI {
  protected override initialize(): void {
    super.initialize();
    this.sureBtn.on("click", this, this.tapped);
  }

  /**
   * Read from the model at each use, so a tap acts on the latest state. A task the model does not
   * know counts as not yet done.
   */
  private get state(): number {
    return TheCarnivalModel.instance.getNodeInfoById(this.data?.id ?? 0)?.[1] ?? ClaimState.notYet;
  }

  override setData(row: RowOf<"happy_task"> | null): void {
    super.setData(row);
    if (!row) return;
    const progress = TheCarnivalModel.instance.getNodeInfoById(row.id)?.[2] ?? 0;
    this.themeDrawText.text = row.name;
    this.happyPointText.text = `奖励嗨点:${row.points}`;
    this.percentText.text = `(${progress}/${row.need})`;
    // The button and the received mark exclude each other. The button stays for unfinished tasks
    // too, where it leads to the place to do them.
    this.sureBtn.visible = this.state !== ClaimState.claimed;
    this.received.visible = this.state === ClaimState.claimed;
    this.sureBtn.label = this.state === ClaimState.ready ? "领取" : "前往";
    Object.assign(this.sureBtn, claimLook(this.state === ClaimState.ready));
  }

  private tapped(): void {
    if (!this.data) return;
    // A finished task is claimed; otherwise the tap goes to the row's first jump target, or 0 if
    // it has none.
    if (this.state === ClaimState.ready) TheCarnivalCtrl.instance.getKuanghaiTaskAward(this.data.id);
    else leaveFor(this.data.jump[0] ?? 0);
  }
}

class TheCarnivalItem extends TheCarnivalItemUI {
  protected override initialize(): void {
    super.initialize();
    this.sureBtn.on("click", this, () => {
      const { data } = this;
      // The claim is sent only if the bag has room for the rewards of this grade.
      if (data && canAddItemsByBagIdCount(formatItemData(data.rewards))) {
        TheCarnivalCtrl.instance.getKuanghaiAward(data.grade);
      }
    });
  }

  override setData(row: RowOf<"happy_grade"> | null): void {
    super.setData(row);
    if (!row) return;
    const state = TheCarnivalModel.instance.getRisrNodeInfoByGrade(row.grade)?.[1] ?? ClaimState.notYet;
    const isClaimed = state === ClaimState.claimed;
    this.needHappyPoint.text = `${row.need}嗨点可领取`;
    fillSlots([this.carnivalBase1, this.carnivalBase2, this.carnivalBase3], row.rewards);
    this.sureBtn.visible = !isClaimed;
    this.received.visible = isClaimed;
    this.sureBtn.label = state === ClaimState.ready ? "领取" : "嗨点不足";
    // The click handler checks the bag but not the state, so this line is what keeps an unready
    // grade from being claimed.
    this.sureBtn.disabled = state !== ClaimState.ready;
    // Each grade can be taken once, so the remainder is either 1 or 0.
    this.residueText.text = isClaimed ? "剩余0/1" : "剩余1/1";
    this.residueText.color = isClaimed ? COLOR_RED : GREY;
  }
}

/** Happy points: what brings them, and what they bring. */
export class TheCarnivalView extends TheCarnivalViewUI {
  protected override initialize(): void {
    super.initialize();
    // The renderers must be set before show hands any rows to the lists.
    this.leftPanel.itemRender = TheCarnivalTaskItem;
    this.rightPanel.itemRender = TheCarnivalItem;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "THE_CARNIVAL_UPDATE", this, this.show);
    this.timerLoop(SECOND, this, this.showTime);
  }

  protected override removeListeners(): void {
    // Stops the timer started in addListeners; both calls need the same method for the timer to be
    // found.
    this.clearTimer(this, this.showTime);
    super.removeListeners();
  }

  override onOpened(): void {
    if (this.titleTxt) this.titleTxt.text = "全民狂嗨";
    super.onOpened();
    // The answer arrives later and redraws through the update event, so show runs now with the
    // state already held.
    TheCarnivalCtrl.instance.getKuanghaiInfo();
    this.show();
  }

  /** What waits for the player first, what he has claimed last. */
  private show(): void {
    const model = TheCarnivalModel.instance;
    // Turns a state into a sort key: ready (1) gives 0, not yet (0) gives 1 and claimed (2) gives
    // 2. Rows in the states 2, 0, 1 thus appear as 1, 0, 2, and an unknown row or state sorts with
    // those not yet done.
    const placeOf = (state: number = ClaimState.notYet): number => [1, 0, 2][state] ?? 1;
    // Copied because sort works in place and would otherwise reorder the shared table. Rows with
    // equal keys keep their table order.
    const tasks = [...DataCfg.rows("happy_task")];
    const grades = [...DataCfg.rows("happy_grade")];
    this.happyPointCount.text = `嗨点数量: ${model.exp}`;
    this.leftPanel.datas = tasks.sort(
      (a, b) => placeOf(model.getNodeInfoById(a.id)?.[1]) - placeOf(model.getNodeInfoById(b.id)?.[1]),
    );
    this.rightPanel.datas = grades.sort(
      (a, b) =>
        placeOf(model.getRisrNodeInfoByGrade(a.grade)?.[1]) - placeOf(model.getRisrNodeInfoByGrade(b.grade)?.[1]),
    );
    this.showTime();
  }

  private showTime(): void {
    const { restTm } = TheCarnivalModel.instance;
    // A restTm of 0 means that no info has come yet, which must not be shown as the end.
    const isOver = restTm > 0 && restTm <= GlobalData.serverTime;
    this.endBG.visible = this.endText.visible = isOver;
    this.activityText.text = isOver ? "活动已结束" : timeStampToDayHourMin(restTm);
  }
}
