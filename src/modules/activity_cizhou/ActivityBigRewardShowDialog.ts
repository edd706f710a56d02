/*
 * Shows one reward with its text and counts down on the button until the window closes. The
 * opening parameter sets the reward and the count, onOpened starts the ticks, and onClosed stops
 * them and tells the caller.
 */
import { CustomClip } from "../common/CustomClip";
import type { ActivityBigRewardShowDialogInfo } from "./rewardDialogs";
import { ActivityBigRewardShowUI } from "./ui/ActivityBigRewardShowUI";

const [SECOND, SECONDS] = [1000, 5];

/** Celebrates one reward, and closes after a short count. */
export class ActivityBigRewardShowDialog extends ActivityBigRewardShowUI {
  private info: ActivityBigRewardShowDialogInfo | null = null;
  private seconds = 0;

  protected override initialize(): void {
    super.initialize();
    this.btnClose.on("click", this, this.close);
    for (const [name, parent, x, y] of [
      ["topaward1", this, 275, 250],
      ["topaward2", this.goEffect, 0, 0],
    ] as const) {
      const clip = CustomClip.createClip(name, parent);
      // Shifts the clip by 200 both ways from the point in the table: 275, 250 becomes 75, 50.
      clip.pos(x - 200, y - 200);
      clip.mouseEnabled = false;
    }
  }

  protected override setOpenParam(param: readonly [ActivityBigRewardShowDialogInfo] | null): void {
    const [info] = param ?? [];
    if (!info) return;
    this.info = info;
    this.seconds = info.closeCD ?? SECONDS;
    this.txtDesc.text = info.desc;
    this.itemBigReward.dataSource = info.bigReward;
  }

  override onOpened(): void {
    super.onOpened();
    this.tick();
    this.timerLoop(SECOND, this, this.tick);
  }

  override onClosed(type?: string): void {
    this.clearTimer(this, this.tick);
    super.onClosed(type);
    // The handler runs after the base class has closed the window, and the info is dropped
    // afterwards, so it isn't called again for the same reward.
    this.info?.closeHandler?.();
    this.info = null;
  }

  private tick(): void {
    // Paints first and counts afterwards: a count of 5 shows 5 on the first call and leaves 4.
    if (this.seconds > 0) this.btnClose.label = `确认(${this.seconds})`;
    if (--this.seconds <= 0) this.close();
  }
}
