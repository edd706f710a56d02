/*
 * Draws a boss's life bar, its raging or weakened state and its revival countdown on a page that a
 * panel owns. The panel calls updateBoss when boss data may have changed, and the countdown holds
 * the same method as a callback. The boss id is asked for on each update, so one object serves a
 * changing selection. The owner has to call stop when its page closes.
 */
import type { Text } from "../../engine/text/Text";
import type { Box } from "../../engine/ui/Box";
import type { Image } from "../../engine/ui/Image";
import { timeStampToMMSS } from "../common/timeFormats";
import type { BaseView } from "../core/BaseView";
import { DungeonModel } from "../dungeon/DungeonModel";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { Countdown } from "../zongzi/Countdown";

interface Page extends BaseView {
  readonly stateBox: Box;
  readonly stateTxt: Text;
  readonly changeTxt: Text;
  readonly timeTxt: Text;
  readonly proBg: Image;
  readonly proBar: Image;
  readonly proTxt: Text;
}

const [RAGING, WEAK] = ["#ff3e3e", "#50ff28"];
/**
 * Whole ends lose their decimals: 0 gives "0%" and 1 gives "100%", while 0.4567 gives "45.67%".
 */
const percent = (share: number): string => `${(share * 100).toFixed(share === 0 || share === 1 ? 0 : 2)}%`;

/** How a boss is: how much life it has, whether it rages, or when it comes back. */
export class BossHealth {
  private readonly revive: Countdown;
  private readonly _proCtrl: ProgressBarCtrl;

  constructor(
    private readonly page: Page,
    width: number,
    private readonly bossId: () => number,
  ) {
    const tell = (end: number): void => {
      page.timeTxt.text = `复活倒计时：${timeStampToMMSS(end)}`;
    };
    this.revive = new Countdown(page, tell, () => this.updateBoss());
    this._proCtrl = ProgressBarCtrl.createProgressBar(page.proBar, width);
  }

  stop(): void {
    this.revive.stop();
  }

  updateBoss(): void {
    const { page } = this;
    const row = DungeonModel.instance.bosses.getBossInfoById(this.bossId());
    // Without data for this boss the page keeps what it last showed, and a running countdown goes
    // on.
    if (!row) return;
    const [isDead, life, revives, , , factor] = row[2];
    // The old countdown ends before the row is applied, so a boss that lives again is not left
    // with one running.
    this.revive.stop();
    // The && keeps start from being called for a living boss; for a dead one, its result decides
    // whether the time is shown.
    page.timeTxt.visible = isDead && this.revive.start(revives);
    page.proBg.visible = page.proTxt.visible = !isDead;
    this._proCtrl.value = isDead ? 0 : life;
    page.proTxt.text = percent(life);
    // A factor of 1 means unchanged life, so the state box is hidden although its texts are still
    // written below.
    page.stateBox.visible = !isDead && factor !== 1;
    const isRaging = factor > 1;
    page.stateTxt.text = isRaging ? "暴怒中" : "虚弱中";
    // A factor of 1.2 reads as 20% more and 0.8 as 20% less; rounding removes the floating-point
    // remainder.
    page.changeTxt.text = `${isRaging ? "血量增加" : "血量减少"}${Math.round(Math.abs(factor - 1) * 100)}%`;
    page.stateTxt.color = page.changeTxt.color = isRaging ? RAGING : WEAK;
  }
}
