/*
 * Shows two draw pools side by side and sends a request for one draw from the pool whose button is
 * tapped. Both pools run through the same methods, told apart by an index 0 or 1 that the
 * listeners pass on. Price and stock are read anew for each redraw and each tap, so nothing is
 * cached between them. Changes in the bag or in the draw data repaint both rows.
 */
import { GlobalData } from "../../../base/GlobalData";
import { BagModel } from "../../bag/BagModel";
import { openBagItemTip, openLackPropAlert } from "../../bag/BagUtil";
import { ruleHelp } from "../../common/alerts";
import { getIconById } from "../../common/items";
import { DrawPoolCfg } from "../../config/drawTables";
import { DrawCtrl } from "../../draw/DrawCtrl";
import { MarriageChildDrawcardAlertUI } from "./ui/MarriageChildDrawcardAlertUI";

const POOLS = [40_001, 40_002] as const;
const RULES = 20078;
const ENOUGH = "#2be45e";
const SHORT = "#ef432c";

/** Asks heaven for a child, at one of two places. */
export class MarriageChildDrawcardAlert extends MarriageChildDrawcardAlertUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DRAW_RESFIELDS", this, this.redraw);
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.redraw);
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULES));
    for (const [i, { button, icon }] of this.pools.entries()) {
      this.addAutoListener(button, "click", this, this.draw, [i]);
      this.addAutoListener(icon, "click", this, this.showCost, [i]);
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.redraw();
  }

  /**
   * The position in this array is the index into POOLS, so both must keep the same order.
   */
  private get pools() {
    return [
      { name: this.nameTxt1, icon: this.iconCost1, cost: this.txtCost1, button: this.btnDraw1, dot: this.dot1 },
      { name: this.nameTxt2, icon: this.iconCost2, cost: this.txtCost2, button: this.btnDraw2, dot: this.dot2 },
    ];
  }

  /** What one draw takes, and how much of it there is. */
  private priceOf(i: number): readonly [itemId: number, count: number, held: number] {
    // Takes the first price entry; a pool without a row or price gives item 0 and count 0.
    const [itemId = 0, count = 0] = DrawPoolCfg.instance.getConfig(POOLS[i] ?? 0)?.price[0] ?? [];
    return [itemId, count, BagModel.instance.getItemCountById(itemId)];
  }

  private redraw(): void {
    for (const [i, { name, icon, cost, dot }] of this.pools.entries()) {
      const [itemId, count, held] = this.priceOf(i);
      name.text = DrawPoolCfg.instance.getConfig(POOLS[i] ?? 0)?.name ?? "";
      icon.skin = getIconById(itemId, true);
      cost.text = `${held}/${count}`;
      // Holding exactly the price is enough: 10/10 is green with a dot, 9/10 is red without.
      cost.color = held >= count ? ENOUGH : SHORT;
      dot.visible = held >= count;
    }
  }

  private draw(i: number): void {
    const [itemId, count, held] = this.priceOf(i);
    // A missing price has count 0, which the shortage check below wouldn't stop, so it has to end
    // here.
    if (itemId === 0) return;
    if (held < count) openLackPropAlert(itemId, count);
    else DrawCtrl.instance.getDrawReq(POOLS[i] ?? 0, 1);
  }

  private showCost(i: number): void {
    openBagItemTip([this.priceOf(i)[0], 0, 0, null]);
  }
}
