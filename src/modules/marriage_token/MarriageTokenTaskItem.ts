import type { RowOf } from "../../../content/table";
import { pownerNumToString } from "../common/numbers";
import { WindowManager } from "../core/WindowManager";
import { AwardState } from "../pass_token/messages";
import { PassTokenCtrl } from "../pass_token/PassTokenCtrl";
import { PassTokenModel } from "../pass_token/PassTokenModel";
import { asCouple, PASS } from "./claimLevels";
import { MarriageTokenTaskItemUI } from "./ui/MarriageTokenTaskItemUI";

const WEEKLY = 2;
const DONE = "#2be45e";
const OPEN = "#ef432c";
const [GO, CLAIM] = ["common/btn_common_lv.png", "common/btn_common_huang.png"];
const [FINISHED, UNFINISHED] = ["common/img_common_yiwancheng.png", "common/img_common_weidacheng.png"];

/** A task of the couples' pass. Those of the week are for who has activated it. */
export class MarriageTokenTaskItem extends MarriageTokenTaskItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.htmlTitle.style, { fontSize: 26, color: "#ffe9b8", bold: true });
    Object.assign(this.htmlDesc.style, { fontSize: 20, color: "#b8bfc9" });
    Object.assign(this.htmlProgress.style, { fontSize: 22, color: "#ffffff" });
    this.btn_go.on("click", this, this.go);
  }

  override setData(row: RowOf<"pass_task"> | null): void {
    super.setData(row);
    if (!row) return;
    const model = PassTokenModel.instance;
    const [, , state = 0, own = 0] = model.getMarriageTokenTaskDataByTaskID(row.taskId) ?? [];
    const [need = 1] = row.param;
    const progress = Math.min(need, model.getMarriageCoupleTokenTaskDataByTaskID(row.taskId) ?? own);
    const [award] = row.award;
    this.reward.dataSource = award ? [...award, 0, null] : null;
    this.htmlTitle.innerHTML = row.taskTitle;
    this.htmlDesc.innerHTML = row.taskDesc;
    const colour = progress >= need ? DONE : OPEN;
    this.htmlProgress.innerHTML = `<span style="color:${colour}">${pownerNumToString(progress)}/${pownerNumToString(need)}</span>`;
    const leadsNowhere = state === AwardState.notYet && row.jump === 0;
    this.btn_go.visible = state !== AwardState.claimed && !leadsNowhere;
    this.btn_go.label = state === AwardState.claimable ? "领取" : "前往";
    this.btn_go.skin = state === AwardState.claimable ? CLAIM : GO;
    this.imgComplete.visible = !this.btn_go.visible;
    this.imgComplete.skin = leadsNowhere ? UNFINISHED : FINISHED;
    this.maskBox.visible = row.cycle === WEEKLY && !model.marriageTokenLevelData?.[3];
    this.rpImg.visible = state === AwardState.claimable && !this.maskBox.visible;
  }

  private go(): void {
    const row = this.data;
    if (!row) return;
    const state = PassTokenModel.instance.getMarriageTokenTaskDataByTaskID(row.taskId)?.[2];
    if (state === AwardState.claimable) {
      asCouple(() => PassTokenCtrl.instance.ReqMonthPassTaskAward(PASS, row.taskId));
    } else {
      // What it leads to would open behind the dialog.
      WindowManager.instance.closeAllDialog();
      WindowManager.instance.openByActionId(row.jump);
    }
  }
}
