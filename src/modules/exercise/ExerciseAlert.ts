/*
 * Shows up to two rewards and closes on the button or when its countdown ends. Opening reads the
 * time and starts a loop of one second, which lowers leftMs and rewrites the button label until
 * nothing is left.
 */
import { BlendCfg } from "../config/BlendCfg";
import type { ItemRecord } from "../player/messages";
import { ExerciseAlertUI } from "./ui/ExerciseAlertUI";

const COUNTDOWN = 10401;
const SECOND = 1000;

/** A higher level of cultivation has brought something. The dialog goes by itself. */
export class ExerciseAlert extends ExerciseAlertUI {
  private leftMs = 0;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.okBtn, "click", this, () => this.close());
  }

  protected override setOpenParam(rewards: readonly (ItemRecord | null)[] | null): void {
    for (const [i, slot] of [this.item1, this.item2].entries()) slot.data = rewards?.[i] ?? null;
  }

  override onOpened(): void {
    super.onOpened();
    // With 3000 the label runs 3, 2, 1 and the third tick closes the dialog. Without a configured
    // time it shows 0 and the first tick closes it.
    this.leftMs = BlendCfg.instance.getIntParam(COUNTDOWN)?.[0] ?? 0;
    this.showLeft();
    this.timerLoop(SECOND, this, this.count);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.count);
    super.removeListeners();
  }

  private count(): void {
    this.leftMs -= SECOND;
    if (this.leftMs <= 0) this.close();
    else this.showLeft();
  }

  private showLeft(): void {
    this.okBtn.label = `确定(${this.leftMs / SECOND})`;
  }
}
