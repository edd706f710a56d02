/*
 * Shows how a level ended, with the score and, after a victory, the rewards, and counts down to
 * the way back. Buttons and countdown do no more than close the dialog; onClosed then reads goesOn
 * and either replays the level or leaves it.
 */
import { summed } from "../../utils/summed";
import { placeSlots } from "../mini_game/placeSlots";
import { MoonCtrl } from "../moonday/MoonCtrl";
import { MoonModel } from "../moonday/MoonModel";
import { ShootingGameModel } from "./ShootingGameModel";
import { ShootingGameResultUI } from "./ui/ShootingGameResultUI";

const [SECONDS, SECOND] = [5, 1000];
/** Where the way back stands with and without another try. */
const [BESIDE, ALONE] = [390, 260];

/** How a level on the river has ended. */
export class ShootingGameResult extends ShootingGameResultUI {
  private isWin = false;
  private seconds = 0;

  protected override initialize(): void {
    super.initialize();
    this.rewardTitle.setData("获得奖励");
    for (const button of [this.btnExit, this.btnExit1]) button.on("click", this, () => this.close());
    this.btnRetry.on("click", this, this.btnRetryHandler);
  }

  protected override setOpenParam([isWin]: readonly [isWin: boolean]): void {
    const model = ShootingGameModel.instance;
    const [level, score] = [model.levelId, model.getScore()];
    this.isWin = isWin;
    // Reset at each opening, or an earlier choice to retry could turn a plain close into a replay.
    this.goesOn = false;
    this.txtScore.text = `${score}`;
    this.txtTitle.text = isWin ? "胜利" : "失败";
    this.txtTitle.font = isWin ? "font_title" : "font_fail";
    this.imgBg.skin = isWin ? "common/bg_jiesuan_dikuang.png" : "common/img_common_huode02.png";
    this.goSuccess.visible = this.btnExit.visible = isWin;
    this.goFail.visible = this.btnExit1.visible = !isWin;
    if (isWin) {
      // Joins the level's rewards with the award for this score, then sorts them by their first
      // field.
      const rewards = summed([...model.getLvRewards(), ...MoonModel.instance.getAward(level, score)]);
      placeSlots(
        this.listReward,
        rewards.sort(([a], [b]) => a - b),
      );
      MoonCtrl.instance.AvtivtyMiniGamePass(level, score, false);
    }
    // A victory takes one of the day's tries.
    this.btnRetry.visible = MoonModel.instance.triesLeft > (isWin ? 1 : 0);
    // With one try left a defeat still offers another go, a victory doesn't, and the button moves
    // to 260. btnExit1, shown after a defeat, keeps its place.
    this.btnExit.x = this.btnRetry.visible ? BESIDE : ALONE;
    this.enter([this.scoreBox, this.goSuccess, this.goFail]);
  }

  override onOpened(): void {
    super.onOpened();
    this.seconds = SECONDS;
    // Called at once so the button shows 5 without waiting a second; the call that shows 0, five
    // seconds later, closes.
    this.loopHandler();
    this.timerLoop(SECOND, this, this.loopHandler);
  }

  override onClosed(type?: string): void {
    // Stopped before anything else, so no later tick closes the dialog again.
    this.clearTimer(this, this.loopHandler);
    super.onClosed(type);
    if (this.goesOn) ShootingGameModel.instance.replay();
    else ShootingGameModel.instance.exitGame();
  }

  private btnRetryHandler(): void {
    // Must be set before close, because onClosed decides by it.
    this.goesOn = true;
    this.close();
  }

  private loopHandler(): void {
    const button = this.isWin ? this.btnExit : this.btnExit1;
    button.label = `返回(${this.seconds})`;
    if (this.seconds <= 0) this.close();
    this.seconds--;
  }
}
