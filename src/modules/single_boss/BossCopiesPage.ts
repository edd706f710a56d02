/*
 * Gives a page of bosses its shared behaviour: filling the list, labelling the sweep button and
 * answering a tap on it. The page calls addListeners to have changes redrawn, and open to draw at
 * once and ask for fresh data.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Button } from "../../engine/ui/Button";
import type { List } from "../../engine/ui/List";
import { gotoVip, vipWindow } from "../common/vip";
import type { BaseView } from "../core/BaseView";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { vipFacts } from "../vip/facts";
import type { BossCopies } from "./BossCopies";
import { SingleBossCtrl } from "./SingleBossCtrl";
import { SWEEPING_SVIP } from "./soloMaps";

interface Page extends BaseView {
  readonly list: List;
  readonly sweepBtn: Button;
}

/** What the pages of bosses do that one meets alone: list them, and sweep them all. */
export class BossCopiesPage {
  constructor(
    private readonly page: Page,
    private readonly model: () => BossCopies,
    private readonly kind: number,
    /** What the button says to those who can't sweep yet. */
    private readonly offer: string,
  ) {}

  addListeners(): void {
    const { dispatcher } = GlobalData;
    for (const event of ["GET_SINGLE_BOSS", "UPDATE_SINGLE_BOSS", "PLAYER_UPDATE_LEVEL"] as const) {
      this.page.addAutoListener(dispatcher, event, this, this.show);
    }
    this.page.addAutoListener(dispatcher, "VIP_UPDATE", this, this.show);
    this.page.addAutoListener(this.page.sweepBtn, "click", this, this.sweep);
  }

  open(): void {
    // Shows what is already known first; the answer to the request redraws the page through
    // GET_SINGLE_BOSS.
    this.show();
    this.model().refreshData();
  }

  private get canSweep(): boolean {
    return vipFacts.vipLevel() >= SWEEPING_SVIP;
  }

  private show(): void {
    // Rows get the level alone and look up times and revival by it.
    this.page.list.array = this.model().SingleBossCopy.map(([level]) => level);
    this.page.list.refresh();
    this.page.sweepBtn.label = this.canSweep ? "一键扫荡" : this.offer;
  }

  private sweep(): void {
    const say = (text: string): void => SystemNoticeManager.instance.addNotice(text, true);
    // Players below the needed level are led to the VIP window, or told the level if that window
    // can't open. The others send a request just when some boss is ready.
    if (!this.canSweep) {
      if (WindowManager.instance.canOpen(vipWindow())) gotoVip();
      else say(`SVIP${SWEEPING_SVIP}可一键扫荡`);
    } else if (this.model().SingleBossCopy.some(([level]) => this.model().isReady(level))) {
      SingleBossCtrl.instance.sweep(this.kind);
    } else say("没有可扫荡的首领");
  }
}
