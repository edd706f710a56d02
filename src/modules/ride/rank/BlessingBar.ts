import { Tween } from "../../../engine/time/Tween";
import { creatEff } from "../../common/creatEff";
import { ProgressBarCtrl } from "../../widgets/ProgressBarCtrl";
import { BAR_WIDTH, BlessingBarUI } from "../ui/BlessingBarUI";

const FILL_MS = 400;
const CELEBRATE_AFTER_MS = 700;
const LAST_LIGHT = 9;
const LIGHT_PIVOT = 150;

/** The blessing that has gathered towards the next star. */
export class BlessingBar extends BlessingBarUI {
  private readonly light = creatEff(null, "barLight", LAST_LIGHT);
  private bar!: ProgressBarCtrl;
  private filling: Tween<ProgressBarCtrl> | null = null;
  /** What the bar shows, or will when it has filled. */
  private announced = "";

  protected override initialize(): void {
    super.initialize();
    this.light.pivotX = LIGHT_PIVOT;
    this.light.y = -15;
    this.addChild(this.light);
    this.light.play();
    this.bar = new ProgressBarCtrl(this.progressBar, BAR_WIDTH, this.progressTxt, this.light);
  }

  /** Grows to a larger value; anything else shows at once. */
  setBlessing(value: number, max: number): void {
    if (this.filling?.isPlaying && this.announced === `${value}/${max}`) return;
    this.endFilling();
    this.announced = `${value}/${max}`;
    if (value > this.bar.value && max === this.bar.maxValue) this.fill(value, FILL_MS);
    else this.bar.setProgress(value, max);
  }

  /** Fills up, begins anew with what is left, and tells a moment later. */
  pass(value: number, max: number, celebrate: () => void): void {
    this.endFilling();
    this.announced = `${value}/${max}`;
    const { bar } = this;
    this.fill(bar.maxValue, (1 - bar.value / bar.maxValue) * FILL_MS, () => {
      bar.showBoundLightEffect();
      bar.setProgress(value, max);
      this.timerOnce(CELEBRATE_AFTER_MS, this, celebrate);
    });
  }

  showFull(max: number): void {
    this.endFilling();
    this.bar.setProgress(max, max);
    this.bar.setBarLightVisible(false);
  }

  protected override onDestroy(): void {
    this.endFilling();
    this.bar.destroy();
    super.onDestroy();
  }

  private fill(value: number, ms: number, done: () => void = () => {}): void {
    this.filling = new Tween(this.bar).to({ value }, ms).onComplete(done).start();
  }

  private endFilling(): void {
    this.filling?.stop();
    this.filling = null;
  }
}
