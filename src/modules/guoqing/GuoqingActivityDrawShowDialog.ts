import { formatHtmlStrByColor } from "../common/htmlTexts";
import type { Prize } from "../commonAlert/openAlert";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { WindowManager } from "../core/WindowManager";
import { GuoqingModel } from "./GuoqingModel";
import { GuoqingDrawShowDialogUI } from "./ui/FeedingDialogsUI";

const [GAINS, PICTURES, STEP_MS] = [2877, 6, 500];

/** The pet eats; then the player sees what it has brought him. */
export class GuoqingActivityDrawShowDialog extends GuoqingDrawShowDialogUI {
  private gains: readonly [rewards: readonly Prize[], growth: number] = [[], 0];
  private bite = 0;

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.desTex.style, { fontSize: 26, align: "center", color: "#ffffff" });
  }

  protected override setOpenParam(gains: readonly [readonly Prize[], number] | null): void {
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
    this.eat();
    this.timerLoop(STEP_MS, this, this.eat);
  }

  override onClosed(type?: string): void {
    this.clearTimer(this, this.eat);
    super.onClosed(type);
    WindowManager.instance.openDialog(GAINS, this.gains[0]);
  }

  private eat(): void {
    if (this.bite >= PICTURES) this.close();
    else this.showImg.skin = `chongwuqingdian/show${this.bite++}.png`;
  }
}
