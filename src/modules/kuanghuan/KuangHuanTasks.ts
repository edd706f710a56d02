/*
 * Lists revelry tasks in two windows that share this class, and dialogId decides which kind is
 * shown. Each redraw builds new Claimable rows by joining the server's progress and state with the
 * texts and rewards of a table. A row carries its own claim function, so the list needs to know
 * nothing of the two kinds.
 */
import { GlobalData } from "../../base/GlobalData";
import { timeStampToDayHourMin } from "../common/timeFormats";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { KuangHuanCtrl } from "./KuangHuanCtrl";
import { KuangHuanModel } from "./KuangHuanModel";
import { pages, SECOND, showEnd, showTabs, tabsOf, turnTo } from "./tabs";
import { KuangHuanLoginViewUI } from "./ui/KuangHuanViewUI";

/**
 * Both are window ids, not function ids.
 */
const [LIMITED, DAY] = [2529, 902450];

/** The login tasks or, in the other window, the limited ones. */
export class KuangHuanTasks extends KuangHuanLoginViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "KUANGHUAN_UPDATE", this, this.show);
    this.addAutoListener(GlobalData.dispatcher, "KUANGHUAN_LIMIT_RES", this, this.show);
    // The tab's index picks the page, and dialogId tells turnTo which window to close.
    for (const [i, tab] of tabsOf(this).entries()) this.addAutoListener(tab, "click", this, turnTo, [i, this.dialogId]);
    for (const [i, dot] of [this.RPLogin, this.RPLottery, this.RPLimit].entries()) {
      this.addAutoRegisteRedPoint(dot, [pages[i]?.redPoint ?? "kuanghuanLoginRP"]);
    }
    this.addAutoListener(this.btnDay, "click", this, () => {
      // The daily gift takes this window's place instead of lying over it.
      this.close();
      WindowManager.instance.open(DAY);
    });
    this.timerLoop(SECOND, this, showEnd, [this.timeTex]);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, showEnd);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // Sent from the limited window too, which itself shows the limited tasks that the model has at
    // hand.
    KuangHuanCtrl.instance.LoginTaskReq();
    showTabs(this, this.dialogId);
    this.list.scrollToTop();
    this.show();
  }

  private show(): void {
    showEnd(this.timeTex);
    // The dot on the daily button stands for the gift, not for any task in the list.
    this.RPDay.visible = KuangHuanModel.instance.giftState === ClaimState.ready;
    this.list.rows = this.dialogId === LIMITED ? limited() : logins();
  }
}

/**
 * Defined below the class, which works because it is called only when a window is shown, after the
 * module has run.
 */
const logins = (): readonly Claimable[] =>
  KuangHuanModel.instance.loginTasks.map(([id, progress, state]) => {
    // An id that the table lacks still gives a row: empty text, no rewards, and a need of 1.
    const { text = "", need = 1, rewards = [] } = DataCfg.getCfgById("revelry_task", id) ?? {};
    return {
      id,
      text,
      rewards,
      progress: [progress, need],
      state: state as ClaimState,
      // Bound to this row's id; the answer makes the controller ask for the list anew.
      claim: () => KuangHuanCtrl.instance.LoginTaskRewardReq(id),
    };
  });

const limited = (): readonly Claimable[] =>
  KuangHuanModel.instance.limitRows.map(({ taskID, text, need, rewards }) => {
    // Progress comes last here, while in a login task it stands before the state.
    const [, end = 0, state = ClaimState.notYet, progress = 0] = KuangHuanModel.instance.getTask(taskID) ?? [];
    // Time left is added only to an unfinished task with a deadline; else the span stays empty.
    const left = end > 0 && state === ClaimState.notYet ? `（剩${timeStampToDayHourMin(end)}）` : "";
    return {
      id: taskID,
      text: `${text}<span style='color:#2be45c'>${left}</span>`,
      rewards,
      progress: [progress, need],
      state: state as ClaimState,
      claim: () => KuangHuanCtrl.instance.LimitTaskReward(taskID),
    };
  });
