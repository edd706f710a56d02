/*
 * Tells the player which boss fell, whether the last blow was his, and what he gets for it.
 * Opening fills the texts and rewards and starts a countdown on the button; the button or the end
 * of the count closes the dialog, and closing stops the timer.
 */
import type { Replied } from "../../net/message";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { showRewards } from "../lilian/showRewards";
import type { bossAward } from "./messages";
import { YunMengMiJingAwardAlertUI } from "./ui/YunMengMiJingAwardAlertUI";

const SECOND = 1000;
const STAYS = 5;

/** What a boss of the realm has brought the player; goes by itself, for the next one waits. */
export class YunMengMiJingAwardAlert extends YunMengMiJingAwardAlertUI {
  private seconds = STAYS;

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.recordHtml.style, { align: "center", fontSize: 24, color: "#b8bfc9" });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.okBtn, "click", this, () => this.close());
  }

  protected override setOpenParam(param: Replied<typeof bossAward> | null): void {
    // A null param falls back to boss 0, no last blow and no rewards, so the dialog still opens,
    // with an empty name if the table has no such row.
    const [bossId = 0, isLastHit = false, rewards = []] = param ?? [];
    const name = MonsterResCfg.instance.getCfgById(bossId)?.name ?? "";
    this.headTxt.text = isLastHit ? "最后一击" : "首领击破";
    const blow = isLastHit ? "您对首领造成了最后一击" : "您参与击败了首领";
    this.recordHtml.innerHTML = `${blow}<span style="color:#ffd592">${name}</span>，获得以下奖励`;
    showRewards(this.rewardBox, rewards, 16);
    this.seconds = STAYS;
    this.timerLoop(SECOND, this, this.tick);
    // Called once by hand, or the button would keep its old label for the first second.
    this.tick();
  }

  override onClosed(type?: string): void {
    this.clearTimer(this, this.tick);
    super.onClosed(type);
  }

  private tick(): void {
    this.okBtn.label = `确定(${this.seconds})`;
    // Compares before it subtracts: the label runs 5, 4, 3, 2, 1, 0, and the dialog closes five
    // seconds after opening, as 0 is shown.
    if (this.seconds-- <= 0) this.close();
  }
}
