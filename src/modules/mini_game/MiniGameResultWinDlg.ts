/*
 * Shows a won mini-game, with its rewards or with the box for a level already passed. The report
 * to the server goes out as soon as the parameters arrive, not when the player confirms; closing
 * only gives control back through whenClosed.
 */
import { MiniGameCtrl } from "../miniGame/MiniGameCtrl";
import { placeSlots } from "./placeSlots";
import { MiniGameResultWinDlgUI } from "./ui/MiniGameResultDlgsUI";

type Rewards = readonly (readonly [itemId: number, count: number])[];
export type Victory = readonly [
  game: number,
  level: number,
  hasReward: boolean,
  rewards: Rewards,
  whenClosed?: () => void,
];

/** A game of the client is won. It tells the server, which gives what the first pass brings and opens the next level. */
export class MiniGameResultWinDlg extends MiniGameResultWinDlgUI {
  private whenClosed: (() => void) | null = null;

  protected override initialize(): void {
    super.initialize();
    this.txtTitle.text = "胜利";
    this.rewardTitle.setData("获得奖励");
    this.okBtn.on("click", this, this.confirm);
  }

  protected override setOpenParam([game, level, hasReward, rewards, whenClosed]: Victory): void {
    this.whenClosed = whenClosed ?? null;
    // Rewards handed over for a level that no longer gives any are dropped here. An empty list
    // shows the passed box too, even when hasReward is true and the pass is still reported.
    const shown = hasReward ? rewards : [];
    placeSlots(this.spAward, shown);
    this.rewardBox.visible = shown.length > 0;
    this.passedBox.visible = shown.length === 0;
    this.enter([this.rewardBox, this.passedBox]);
    if (!hasReward) return;
    MiniGameCtrl.instance.gamePassLevelReq(game, level);
    // Asked after the report, so that the answer can already contain this level.
    MiniGameCtrl.instance.gameLevelInfoReq();
  }

  override onClosed(type?: string): void {
    super.onClosed(type);
    const { whenClosed } = this;
    this.whenClosed = null;
    whenClosed?.();
  }

  protected confirm(): void {
    this.close();
  }
}
