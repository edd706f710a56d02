/*
 * Shows one task as a row whose button claims the reward, leads to where the task is done, or
 * explains the pill. The text and target come from the era_task table, the state and progress from
 * BornModel. A click reads the state from the model again instead of trusting what was drawn.
 * Setting mode does not redraw the row, so it has to come before the data.
 */
import { openLackPropAlert } from "../bag/BagUtil";
import { creatEff } from "../common/creatEff";
import { bigNumToString } from "../common/numbers";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { EXPERIENCE } from "../player/currencies";
import { BornCtrl } from "./BornCtrl";
import { BornModel } from "./BornModel";
import { CLAIMED, DONE, UNDER_WAY } from "./messages";
import { BornItemUI } from "./ui/BornItemUI";

const PILL_ALERT = 42;
const SOURCES = 106;
const LEVEL = 0;
/** The first tasks lead to where experience comes from; later ones offer to buy it. */
const LAST_EARLY_TASK = 5;
const ALL_THAT_IS_MISSING = 9_999_999;
const LAST_LIGHT = 15;

/** One task on the way to the next level of rebirth. */
export class BornItem extends BornItemUI {
  private isOfPill = false;
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);

  protected override initialize(): void {
    super.initialize();
    this.light.scale(0.78, 0.8).pos(-2, -8);
    this.light.mouseEnabled = false;
    this.btn.addChild(this.light);
    this.btn.on("click", this, this.btnHandler);
  }

  /** As a row of the pill's alert, or of the panel. */
  set mode(isOfPill: boolean) {
    this.isOfPill = isOfPill;
    this.lineImg.visible = isOfPill;
  }

  /**
   * Null, or an id without a row in the table, hides the item and leaves its old texts in place.
   */
  override setData(taskId: number | null): void {
    super.setData(taskId);
    const row = taskId === null ? null : DataCfg.getCfgById("era_task", taskId);
    this.visible = row !== null;
    if (!row) return;
    const needed = row.aim[1] ?? 0;
    // A task that the server has not listed counts as claimed with full progress. With aim [0, 5]
    // the state becomes 2 and the progress 5, so the row shows the finished mark instead of a
    // button.
    const [, state, progress] = BornModel.instance.getEraNode(row.id) ?? [row.id, CLAIMED, needed];
    const [reward] = row.rewards;
    this.desTxt.text = row.text;
    this.barTxt.text = `(${bigNumToString(progress)}/${bigNumToString(needed)})`;
    this.barTxt.color = state === UNDER_WAY ? "#ff5e5e" : "#85f7a5";
    if (reward) this.item.data = [reward[0], reward[1], 0, null];
    // A finished but unclaimed task (state 1) keeps its button in the panel, while the pill's
    // alert shows it as over.
    const isOver = state === CLAIMED || (state === DONE && this.isOfPill);
    this.btn.visible = this.barTxt.visible = !isOver;
    this.img.visible = isOver;
    const canClaim = state === DONE && !this.isOfPill;
    this.btn.label = canClaim ? "领取" : this.isOfPill ? "直接领取" : "前往";
    this.btn.skin = canClaim ? "common/btn_common_duananniu.png" : "common/btn_common_duanqianwang.png";
    this.light.visible = canClaim;
    if (canClaim) this.light.play();
    else this.light.stop();
  }

  private btnHandler(): void {
    const row = DataCfg.getCfgById("era_task", this.data ?? 0);
    if (!row) return;
    if (BornModel.instance.getEraNode(row.id)?.[1] === DONE) BornCtrl.instance.drawEraTask(row.id);
    else if (this.isOfPill) SystemNoticeManager.instance.addNotice("使用转生丹可领取当前的全部奖励", true);
    else goTo(row.id, row.aim);
  }
}

/**
 * The aim holds the kind, the needed amount, which is skipped here, and the id of the window to
 * open. For aim [0, 5], task 6 offers to buy experience and returns early, leaving the pill's
 * alert open; task 5 has no third number, so funcId is -1 and the window of sources opens.
 */
function goTo(taskId: number, [kind, , funcId = -1]: readonly number[]): void {
  if (kind === LEVEL && taskId > LAST_EARLY_TASK) {
    openLackPropAlert(EXPERIENCE, ALL_THAT_IS_MISSING);
    return;
  }
  const windows = WindowManager.instance;
  if (funcId === -1) windows.open(SOURCES, [EXPERIENCE, 0, true]);
  else windows.openByActionId(funcId);
  windows.close(PILL_ALERT);
}
