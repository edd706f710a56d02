/*
 * Shows the four zone places and the time of the next regrouping. Opening it asks for the zones
 * only when the model has none, and draws at once with whatever is there; the reply's event then
 * draws again. The button leads to the zone window of the edition that is open at the moment of
 * the click.
 */
import { GlobalData } from "../../base/GlobalData";
import { TimeUtil } from "../common/TimeUtil";
import { timeToDataString } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { GuTongJingCtrl } from "./GuTongJingCtrl";
import { GuTongJingModel } from "./GuTongJingModel";
import { GutongjingBattleAreaAllUI } from "./ui/GutongjingBattleAreaAllUI";

const REGROUPING = 99007;

/** The zones into which the servers are drawn each week. */
export class GutongjingBattleAreaAll extends GutongjingBattleAreaAllUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "GUTONGJING_ZONES", this, this.show);
    this.addAutoListener(this.goBtn, "click", this, () => {
      WindowManager.instance.open(GuTongJingModel.instance.edition.zones);
    });
  }

  override onOpened(): void {
    super.onOpened();
    if (!GuTongJingModel.instance.serverRankInfo) GuTongJingCtrl.instance.askZones();
    this.show();
  }

  private show(): void {
    // Without a reply the list is empty, so all four places show as waiting and none is the
    // player's own.
    const [own, zones] = GuTongJingModel.instance.serverRankInfo ?? [0, []];
    for (const [i, slot] of [this.item1, this.item2, this.item3, this.item4].entries()) {
      // With three zones of which the second has no leader, places 1 and 3 show their leaders,
      // place 2 is hidden and place 4 waits.
      const [crossId, leader = null] = zones[i] ?? [];
      // A zone without anybody leaves its place free; after the last one they wait for new zones.
      slot.visible = i >= zones.length || leader !== null;
      slot.showZone(i, leader, crossId === own);
    }
    // The setting holds weekday, hour and minute; parts that are missing fall back to 1, 0 and 0.
    const [weekday = 1, hour = 0, minute = 0] = BlendCfg.instance.getIntParam(REGROUPING) ?? [];
    this.timeTex.text = timeToDataString(TimeUtil.getNextDayByTimestamp(weekday, hour, minute));
  }
}
