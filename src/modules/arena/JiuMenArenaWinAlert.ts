/*
 * Shows the rewards and ranks of the last judged duel, then counts down and closes itself. Opening
 * fills the view from ArenaModel and starts a loop of one second; the button closes it sooner.
 * Either way onClosed asks to enter another scene if the player is still in the arena's.
 */
import { SceneUtil } from "../../game/scene/SceneUtil";
import { ArenaCfg } from "../config/ArenaCfg";
import { BlendCfg } from "../config/BlendCfg";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { fillSlots } from "../item/fillSlots";
import { ArenaModel } from "./ArenaModel";
import { showJudgedRanks, spreadSlots } from "./judgedViews";
import { ARENA_SCENE, P } from "./places";
import { JiuMenArenaWinAlertUI } from "./ui/JiuMenArenaWinAlertUI";

const SECOND = 1000;

/** The result of a duel by itself: it closes after a while, and leads out. */
export class JiuMenArenaWinAlert extends JiuMenArenaWinAlertUI {
  private leftMs = 0;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.okBtn, "click", this, () => this.close());
  }

  protected override removeListeners(): void {
    // Stops the loop with the window, or it would go on counting and call close again.
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.showRewards();
    this.leftMs = BlendCfg.instance.getIntParam(P.resultMs)?.[0] ?? 0;
    this.timerLoop(SECOND, this, this.tick);
    // Ticks once directly, so the label shows the full time without waiting for the loop. Where
    // the parameter is absent leftMs is 0, and this tick already closes the window.
    this.tick();
  }

  override onClosed(type?: string): void {
    super.onClosed(type);
    if (SceneUtil.currScene === ARENA_SCENE) void DungeonCtrl.instance.reqEnterScene();
  }

  /** What the bonus shows as. */
  protected bonusItem(paid: number): number {
    return paid;
  }

  private showRewards(): void {
    const judged = ArenaModel.instance.arenaJudgeAward;
    if (!judged) return;
    showJudgedRanks(this);
    const [, , rank, , , bonus] = judged;
    const { win = [], bonusItem = 0 } = ArenaCfg.instance.getCfgByRank(rank) ?? {};
    const slots = [this.item1, this.item2, this.item3];
    const rewards = win.slice(0, 2);
    // A bonus of 0 adds no slot; otherwise the bonus item follows at most two others.
    fillSlots(slots, bonus === 0 ? rewards : [...rewards, [this.bonusItem(bonusItem), bonus]]);
    spreadSlots(slots, this.width);
  }

  private tick(): void {
    // Judged before the second is taken off: 3000 shows 3, 2, 1 and 0 on four ticks and closes on
    // the last.
    const isOver = this.leftMs <= 0;
    this.okBtn.label = `确定(${this.leftMs / SECOND})`;
    this.leftMs -= SECOND;
    if (isOver) this.close();
  }
}
