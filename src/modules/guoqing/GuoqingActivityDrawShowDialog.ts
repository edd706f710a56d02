/*
 * Plays the scene after a successful feeding: a fruit animation, and pictures that change once a
 * second while the text names the pet, the food and the growth. GuoqingCtrl opens it with the
 * rewards and the growth; closing it hands the rewards on to the FeedingGains window.
 */
import { CustomClip } from "../common/CustomClip";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import type { Prize } from "../commonAlert/openAlert";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { WindowManager } from "../core/WindowManager";
import { GuoqingModel } from "./GuoqingModel";
import { GuoqingDrawShowDialogUI } from "./ui/FeedingDialogsUI";

const [GAINS, PICTURES, STEP_MS] = [2877, 6, 1000];
/** Pictures of 200 stand around the middle of the light. */
const [LEFT, TOP, SCALE] = [120, 120, 1.5];
/** Its eight pictures last until the first of those that follow. */
const FRAMES_EACH = 7;

/** The pet eats; then the player sees what it has brought him. */
export class GuoqingActivityDrawShowDialog extends GuoqingDrawShowDialogUI {
  private gains: readonly [rewards: readonly Prize[], growth: number] = [[], 0];
  private bite = 0;
  private fruit!: CustomClip;

  protected override initialize(): void {
    super.initialize();
    this.fruit = CustomClip.createClip("fruit1", this, false, false);
    this.fruit.pos(LEFT, TOP).scale(SCALE, SCALE);
    this.fruit.mouseEnabled = false;
    this.fruit.durationFrame = FRAMES_EACH;
    // The clip hides itself at its end, which is why onOpened has to make it visible again before
    // playing.
    this.fruit.on("complete", this, () => {
      this.fruit.visible = false;
    });
    Object.assign(this.desTex.style, { fontSize: 26, align: "center", color: "#ffffff" });
  }

  protected override setOpenParam(gains: readonly [readonly Prize[], number] | null): void {
    // A null parameter leaves the gains of the last opening in place.
    if (gains) this.gains = gains;
  }

  override onOpened(): void {
    super.onOpened();
    const { foods, type } = GuoqingModel.instance;
    const pet = ExteriorCfg.instance.getCfgById(foods[0]?.pet ?? 0)?.name ?? "";
    const food = foods[type]?.name ?? "";
    this.desTex.innerHTML = `${formatHtmlStrByColor("#2be45e", pet)}咬了一口${formatHtmlStrByColor("#ef432c", food)}`;
    this.growthTxt.text = `成长值+${this.gains[1]}`;
    this.bite = 0;
    this.showImg.skin = "";
    // The food index starts at 0 and the effects at 1, so food 1 plays fruit2.
    this.fruit.setEffect(`fruit${type + 1}`);
    this.fruit.visible = true;
    this.fruit.play(0);
    this.timerLoop(STEP_MS, this, this.eat);
  }

  override onClosed(type?: string): void {
    // Closing early would otherwise leave the loop changing pictures behind a closed dialog.
    this.clearTimer(this, this.eat);
    super.onClosed(type);
    WindowManager.instance.openDialog(GAINS, this.gains[0]);
  }

  /**
   * Shows show0 to show5, one for each tick. The counter goes up after its use, so it is 6 once
   * show5 is set; the loop then stops and the last picture stays.
   */
  private eat(): void {
    this.showImg.skin = `chongwuqingdian/show${this.bite++}.png`;
    if (this.bite >= PICTURES) this.clearTimer(this, this.eat);
  }
}
