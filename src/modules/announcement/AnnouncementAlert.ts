/*
 * Shows the rewards of the last gift code and closes after a countdown on its button. It reads
 * them from AnnouncementModel on opening, so they must be stored there first.
 */
import { CommonItemsAlert } from "../commonAlert/CommonItemsAlert";
import { AnnouncementModel } from "./AnnouncementModel";

const SECONDS = 5;
const PER_ROW = 4;
const ROW = 148;

/** What a gift code has brought. It goes by itself. */
export class AnnouncementAlert extends CommonItemsAlert {
  private secondsLeft = 0;

  protected override initialize(): void {
    super.initialize();
    this.tipsText.text = "成功兑换激活码,获得以下奖励";
    this.sureBtn.visible = true;
    this.list.hScrollBarSkin = null;
    this.list.vScrollBarSkin = "";
    this.list.repeatX = PER_ROW;
    this.list.repeatY = 0;
  }

  override onOpened(): void {
    super.onOpened();
    const rewards = AnnouncementModel.instance.cdkeyReply;
    this.setOpenParam([rewards.map(([id, count]) => [id, count, 0, null]), "激活码奖励", true]);
    // Two rows at most, the rest is scrolled to. Six rewards make 2 rows, a list 276 high and a
    // window 552 high.
    const lines = Math.min(2, Math.ceil(rewards.length / PER_ROW));
    this.list.height = ROW * lines - 20;
    this.height = 404 + ROW * (lines - 1);
    // One more than is shown, because the tick called right below takes one off: the button starts
    // at 5, and the window closes at 0.
    this.secondsLeft = SECONDS + 1;
    this.tick();
    this.timerLoop(1000, this, this.tick);
  }

  override onClosed(type?: string): void {
    // Needed when the player closes the window before the countdown has ended.
    this.clearTimer(this, this.tick);
    super.onClosed(type);
  }

  private tick(): void {
    this.secondsLeft--;
    this.sureBtn.label = `确定(${this.secondsLeft})`;
    if (this.secondsLeft <= 0) this.close();
  }
}
