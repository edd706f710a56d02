/*
 * Offers attack inspirations for copper or ingots and shows their effect so far. A click only
 * hands the way to buyInspiration; the texts follow when DUNGEON_INSPIRE_UPDATE makes update read
 * everything again. The dialog holds no counts of its own, so it can be redrawn at any time.
 */
import { GlobalData } from "../../base/GlobalData";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { bigNumToString } from "../common/numbers";
import { BlendCfg } from "../config/BlendCfg";
import { buyInspiration, getMaxInspireTimes, INSPIRED_BY, inspiredBy, priceOf } from "./inspiration";
import { COPPER_INSPIRES, INGOT_INSPIRES } from "./messages";
import { InspireAlertUI } from "./ui/InspireAlertUI";

const BOTH = [COPPER_INSPIRES, INGOT_INSPIRES] as const;

/** Makes the role stronger for the fight that runs, with copper or ingots. The clan's copy has one of its own kind. */
export class InspireAlert extends InspireAlertUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_INSPIRE_UPDATE", this, this.update);
    this.addAutoListener(this.coinBtn, "click", this, this.inspireIconHandler);
    this.addAutoListener(this.ingotBtn, "click", this, this.inspireIngotHandler);
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
  }

  protected inspireIconHandler(): void {
    buyInspiration(COPPER_INSPIRES);
  }

  protected inspireIngotHandler(): void {
    buyInspiration(INGOT_INSPIRES);
  }

  protected update(): void {
    const inspired = inspiredBy(BOTH);
    // With no result for the two ways, the whole redraw is skipped and the earlier texts stay.
    if (!inspired) return;
    const [copper = 0, ingot = 0] = BlendCfg.instance.getIntParam(INSPIRED_BY) ?? [];
    // The limit adds both ways at their fullest: 10% five times and 20% three times would give 50
    // + 60 = 110%.
    const most = copper * getMaxInspireTimes(COPPER_INSPIRES) + ingot * getMaxInspireTimes(INGOT_INSPIRES);
    this.decTxt.text = `每次鼓舞增加角色${copper}%或${ingot}%攻击 (上限${most}%)`;
    // `share` is a fraction, unlike the whole percentages above, hence the factor: 0.3 is shown as
    // 30%.
    this.curInspireTxt.text = `当前鼓舞：攻击+${(inspired.share * 100).toFixed(0)}%`;
    const ways = [
      [COPPER_INSPIRES, this.coinTxt, this.coinCountTXT],
      [INGOT_INSPIRES, this.ingotTxt, this.ingotCountTXT],
    ] as const;
    for (const [way, price, count] of ways) {
      const all = getMaxInspireTimes(way);
      // Here each way is asked for by itself, and one without a result counts as unused. With 5
      // allowed and 2 bought, 3/5 is shown in green; at 0/5 it turns red.
      const left = all - (inspiredBy([way])?.times ?? 0);
      price.text = `${bigNumToString(priceOf(way))}/次`;
      count.text = `${left}/${all}`;
      count.color = left > 0 ? COLOR_GREEN : COLOR_RED;
    }
  }
}
