import { BaseView } from "../core/BaseView";

const [MAIN_UI, SECOND] = [3, 1000];

/** Stands over the meeting's scenes, below what opens there, and looks at the clock. */
export class MeetingWidget extends BaseView {
  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.closeByOthers = false;
    this.needOpenOrCloseAnim = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.timerLoop(SECOND, this, this.tick);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.tick();
  }

  protected tick(): void {}
}
