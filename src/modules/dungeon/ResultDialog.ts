/*
 * Shows whether a gate was won and what it gave, then leaves the copy on a click or when the
 * countdown runs out. Each opening sets the seconds and the guard anew, draws the first figure at
 * once and starts the timer. Click and timer both end in leave, which acts once per opening, and
 * closing stops the timer.
 */
import { centerChainArr } from "../common/arrange";
import { TweenUtil } from "../common/TweenUtil";
import { BlendCfg } from "../config/BlendCfg";
import { BaseItem } from "../item/BaseItem";
import { MissionModel } from "../mission/MissionModel";
import type { ItemRecord } from "../player/messages";
import { DungeonCtrl } from "./DungeonCtrl";
import { ResultDialogUI } from "./ui/ResultDialogUI";

type Result = readonly [hasWon: boolean, rewards: readonly (readonly [id: number, count: number])[]];

const LEAVE_AFTER = 10303;
const SECOND = 1000;
const STEP_MS = 60;
const GAP = 22;
const MOST = 6;

/** How a gate has ended. It leads back to the field, after a while by itself. */
export class ResultDialog extends ResultDialogUI {
  private seconds = 0;
  private hasLeft = false;

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = false;
    this.okBtn.on("click", this, this.leave);
  }

  protected override setOpenParam(result: Result | null): void {
    // A missing result is shown as a defeat without rewards.
    const [hasWon, rewards] = result ?? [false, []];
    this.winImg.visible = this.winTxt.visible = hasWon;
    this.loseImg.visible = this.loseTxt.visible = !hasWon;
    const { curLv } = MissionModel.instance;
    // The gate named is the one below curLv: at 12 the text speaks of gate 11.
    this.subTxt.text = hasWon ? `通关第${curLv - 1}关` : "强化装备、提升等级后再来挑战";
    this.showItems(rewards);
    // The parameter is in milliseconds: 4600 becomes 5 seconds, and without a value 1000 / 1000
    // leaves 1.
    this.seconds = Math.round((BlendCfg.instance.getIntParam(LEAVE_AFTER)?.[0] ?? SECOND) / SECOND);
    this.hasLeft = false;
    this.count();
    this.timerLoop(SECOND, this, this.count);
  }

  override onClosed(type?: string): void {
    this.clearTimer(this, this.count);
    super.onClosed(type);
  }

  private showItems(rewards: readonly (readonly [id: number, count: number])[]): void {
    // Runs backwards because destroying a child takes it out of the box and shifts those behind
    // it; counting upwards would skip some.
    for (let i = this.itemBox.numChildren - 1; i >= 0; i--) this.itemBox.getChildAt(i)?.destroy();
    const cells = rewards.slice(0, MOST).map(([id, count], i) => {
      const cell = BaseItem.create();
      cell.nameVisible = true;
      cell.data = [id, count, 0, null] satisfies ItemRecord;
      this.itemBox.addChild(cell);
      // The step grows by 60 for each cell, from 0 for the first to 300 for the sixth.
      TweenUtil.PlayItemIn(cell, i * STEP_MS);
      return cell;
    });
    centerChainArr(this.width, cells, GAP);
  }

  private count(): void {
    this.okBtn.label = `确认(${this.seconds})`;
    // The value is compared before it is lowered: starting from 3, the label shows 3, 2, 1 and 0,
    // and the call that shows 0 also leaves.
    if (this.seconds-- <= 0) this.leave();
  }

  private leave(): void {
    if (this.hasLeft) return;
    // Set before closing and requesting, so that a click and a tick close together cannot ask for
    // the scene twice.
    this.hasLeft = true;
    this.close();
    void DungeonCtrl.instance.reqEnterScene();
  }
}
