/*
 * Lists the damage rewards for the clan's level with today's damage. Opening requests the claims
 * and draws what is known; FACTION_HURT_INFO draws again when they arrive.
 */
import { GlobalData } from "../../base/GlobalData";
import { bigNumToString } from "../common/numbers";
import { FactionBossAwardCfg } from "../config/FactionCfg";
import { enterClanCopy } from "./clanCopy";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import type { DamageRow } from "./ui/FactionTaskItemUI";
import { FactionTaskViewUI } from "./ui/FactionTaskViewUI";

/** What the player has dealt to the clan's boss today, and what it brings. */
export class FactionTaskPanel extends FactionTaskViewUI {
  protected override initialize(): void {
    super.initialize();
    this.goBtn.on("click", this, enterClanCopy);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FACTION_HURT_INFO", this, this.showRewards);
  }

  override onOpened(): void {
    super.onOpened();
    FactionCtrl.instance.getHurtAwardList();
    this.showRewards();
  }

  private showRewards(): void {
    const { hurt, hurtAwardList, lv } = FactionModel.instance;
    const row = FactionBossAwardCfg.instance.getCfgBylv(lv);
    // Null means the claims are not known yet; an empty array passes and shows rewards with none
    // claimed.
    if (!hurtAwardList || !row) return;
    const rows = row.thresholds.map((threshold, place): DamageRow => {
      if (hurtAwardList.includes(place)) return [place, 0];
      return [place, hurt >= threshold ? 2 : 1];
    });
    // Due rewards come first, then those out of reach, then the claimed, by place within a state.
    // With thresholds 100, 500 and 1000, damage 600 and place 0 claimed, the order is 1, 2, 0.
    this.list.array = rows.sort((a, b) => b[1] - a[1] || a[0] - b[0]);
    this.txt.text = `今日累计诛仙伤害:${bigNumToString(hurt)}`;
  }
}
