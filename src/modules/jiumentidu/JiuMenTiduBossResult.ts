/*
 * Shows rank, damage and rewards after a boss fight, then closes itself when a countdown runs out.
 * The server's result fills the texts in setOpenParam; onOpened reads the configured time and
 * starts the one-second tick. However the dialog is closed, onClosed takes a player who is still
 * in the boss scene out of it.
 */
import { layout } from "../../engine/layout/layout";
import { SceneUtil } from "../../game/scene/SceneUtil";
import type { Replied } from "../../net/message";
import { bigNumToString } from "../common/numbers";
import { dialogHint } from "../common/ui/dialogParts";
import { BlendCfg } from "../config/BlendCfg";
import { BaseDialog } from "../core/BaseDialog";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { showRewards } from "../lilian/showRewards";
import { BOSS_SCENE } from "./governors";
import type { bossResult } from "./messages";
import { outlined } from "./ui/tiduParts";

const [SHOWN_MS, SECOND] = [10303, 1000];

/** How hard the player has struck the guardian, and what that brings. */
export class JiuMenTiduBossResult extends layout(BaseDialog, { width: 720, height: 487 }, [
  { type: "Image", var: "bg", skin: "common/img_common_huode01.png", width: 720, height: 487, mouseEnabled: true },
  { ...outlined, text: "挑战结束", y: 118, width: 720, height: 44, align: "center", fontSize: 38, color: "#ffe9b8" },
  { ...outlined, var: "rankTxt", y: 184, width: 720, align: "center", fontSize: 28 },
  { ...outlined, var: "damageTxt", y: 222, width: 720, align: "center", fontSize: 28 },
  { type: "Box", var: "rewardBox", x: 60, y: 272, width: 600, height: 99 },
  { ...outlined, var: "noneTxt", text: "未获得名次奖励", y: 304, width: 720, align: "center", color: "#b8bfc9" },
  { ...dialogHint, var: "txtTip", x: 160, y: 426, width: 400 },
]) {
  /**
   * Milliseconds left, lowered by 1000 with each tick.
   */
  private remaining = 0;

  protected override initialize(): void {
    super.initialize();
    // A tap beside the dialog does nothing; a tap on the picture itself closes it.
    this.closeOnSide = false;
    this.bg.on("click", this, () => this.close());
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  protected override setOpenParam([rank, damage, rewards]: Replied<typeof bossResult>): void {
    this.rankTxt.text = `伤害排名：第${rank}名`;
    this.damageTxt.text = `总伤害：${bigNumToString(damage)}`;
    this.noneTxt.visible = rewards.length === 0;
    showRewards(this.rewardBox, rewards, 16);
  }

  override onOpened(): void {
    super.onOpened();
    // A missing parameter gives 0, and the first tick then closes the dialog at once.
    this.remaining = BlendCfg.instance.getIntParam(SHOWN_MS)?.[0] ?? 0;
    // The loop starts before the first direct tick, so a tick that closes right away finds a timer
    // to clear instead of having one started after it.
    this.timerLoop(SECOND, this, this.tick);
    this.tick();
  }

  /** Whoever is still there goes. */
  override onClosed(type?: string): void {
    super.onClosed(type);
    // A player who has left the boss scene by other means is not sent anywhere a second time.
    if (SceneUtil.currScene === BOSS_SCENE) void DungeonCtrl.instance.reqEnterScene(0);
  }

  private tick(): void {
    // With 3000 the texts read 3, 2, 1, 0, and the tick that shows 0 closes.
    this.txtTip.text = `点击空白处关闭(${Math.max(0, Math.ceil(this.remaining / SECOND))})`;
    if (this.remaining <= 0) this.close();
    this.remaining -= SECOND;
  }
}
