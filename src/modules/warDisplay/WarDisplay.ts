/*
 * Plays a short show of risen power over the other windows. onOpened and updataWar both run
 * initWar, which sets the numbers, and then tweenFight, which starts the clips, the rise and the
 * timers. The digits roll from 300 ms on, and the window closes about 2000 ms after the start: 500
 * of rise and 1500 of rest. The tweens share one group, so that stopAll can end them together with
 * the timers.
 */
import { Tween, TweenGroup } from "../../engine/time/Tween";
import { CustomClip } from "../common/CustomClip";
import { pownerNumToString } from "../common/numbers";
import { PlayerModel } from "../player/PlayerModel";
import { roll } from "./roll";
import { WarDisplayUI } from "./ui/WarDisplayUI";

const EFFECT_LAYER = 7;
const [POP_MS, POP_SCALE] = [100, 1.2];
const [RISE_MS, RISE] = [500, -20];
const HOLD_MS = 1500;
const ROLL_AFTER_MS = 300;
const STEP_MS = 50;
const LAST_STEP = 7;

/** Shows the old power, what has come on top, and the new power as its digits roll up. Closes itself. */
export class WarDisplay extends WarDisplayUI {
  private readonly tweens = new TweenGroup();
  private readonly shine = CustomClip.createClip("addWarEffect", null, false, false);
  private readonly burst = CustomClip.createClip("explodeEffect", null, false, false);
  /**
   * Kept as text, so a leading 0 survives between steps: "95" becomes "06" and then "17".
   */
  private digits = "";
  private step = 0;

  protected override initialize(): void {
    super.initialize();
    this.layer = EFFECT_LAYER;
    this.centerX = -40;
    this.centerY = 135;
    this.closeByOthers = false;
    this.needOpenOrCloseAnim = false;
    this.shine.pos(-250, -150);
    this.burst.pos(-180, -60);
    this.addChildAt(this.shine, 0);
    this.addwarnum.addChild(this.burst);
  }

  override onOpened(): void {
    super.onOpened();
    this.hideEffects();
    new Tween(this.bgImage, this.tweens).to({ scaleX: POP_SCALE, scaleY: POP_SCALE }, POP_MS).start();
    this.initWar();
    this.tweenFight();
  }

  /** The player has become stronger once more while this is shown. */
  updataWar(): void {
    // Must come first: a close still due from the earlier rise would otherwise cut the new one
    // short.
    this.stopAll();
    this.burst.visible = false;
    this.burst.stop();
    this.initWar();
    this.tweenFight();
  }

  override close(): void {
    super.close();
    // Also clears timers that are still running when the window is closed early, so none of them
    // fires afterwards.
    this.stopAll();
    this.hideEffects();
  }

  protected override onDestroy(): void {
    this.tweens.removeAll();
    super.onDestroy();
  }

  private initWar(): void {
    const { fight, beforefight } = PlayerModel.instance;
    this.warnum.value = pownerNumToString(beforefight);
    // Rounded down, since the sheet of this clip has only a plus and digits: 1300.5 after 1250
    // shows +50.
    this.addwarnum.value = `+${Math.floor(fight - beforefight)}`;
    this.goAdd.visible = false;
    // Back to the start, or a second rise would begin where the first ended and not move.
    this.goAdd.y = 0;
  }

  private tweenFight(): void {
    this.step = 0;
    this.goAdd.visible = true;
    for (const clip of [this.burst, this.shine]) {
      clip.visible = true;
      clip.play(0);
    }
    new Tween(this.goAdd, this.tweens)
      .to({ y: RISE }, RISE_MS)
      .onComplete(() => this.timerOnce(HOLD_MS, this, this.close))
      .start();
    this.timerOnce(ROLL_AFTER_MS, this, this.startRoll);
  }

  private startRoll(): void {
    // Starts from the new power, not the old one, so the number has its final count of digits
    // throughout the roll.
    this.digits = `${PlayerModel.instance.fight}`;
    this.timerLoop(STEP_MS, this, this.loopFight);
  }

  private loopFight(): void {
    this.digits = roll(this.digits);
    this.step++;
    const isLast = this.step >= LAST_STEP;
    if (isLast) this.clearTimer(this, this.loopFight);
    // Six steps show rolled digits and the seventh the true power, since rolling doesn't arrive at
    // it: 1250 would be at 7816 after six. The whole roll takes 7 * 50 = 350 ms.
    this.warnum.value = pownerNumToString(isLast ? PlayerModel.instance.fight : Number(this.digits));
  }

  private stopAll(): void {
    this.tweens.removeAll();
    for (const timed of [this.close, this.startRoll, this.loopFight]) this.clearTimer(this, timed);
  }

  private hideEffects(): void {
    for (const clip of [this.shine, this.burst]) {
      clip.visible = false;
      clip.stop();
    }
  }
}
