/*
 * Shows the player's adventure points above the list of exchanges. The points are written on
 * opening and again with every point update, while the rows are read from the table on opening
 * only.
 */
import { GlobalData } from "../../base/GlobalData";
import { setItemIcon } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { AdventureModel } from "./AdventureModel";
import { AdventureShopUI } from "./ui/AdventureShopUI";
import type { Exchange } from "./ui/TreasureChangeItemUI";

const POINTS = 92740001;

export class AdventureShopPanel extends AdventureShopUI {
  protected override initialize(): void {
    super.initialize();
    setItemIcon(this.pointImg, POINTS);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ADVENTURE_POINT_UPDATE", this, this.showPoints);
  }

  override onOpened(): void {
    super.onOpened();
    this.showPoints();
    // The order id, item, price matters, because AdventureShopItem takes the tuple apart by
    // position.
    this.list.array = DataCfg.rows("adventure_shop").map(({ id, item, price }): Exchange => [id, item, price]);
  }

  private showPoints(): void {
    this.pointTxt.text = `${AdventureModel.instance.point}`;
  }
}
