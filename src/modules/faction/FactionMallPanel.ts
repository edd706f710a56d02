/*
 * Shows the wares of the clan's shop in rows, together with what the player has to spend. A
 * purchase redraws both, while a mere change of honour redraws the purse alone. Each entry of the
 * list is a group of wares that one FactionMallRender spreads over its cells.
 */
import { GlobalData } from "../../base/GlobalData";
import { getIconById } from "../common/items";
import { LADDER_HONOUR } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { waresOf } from "../store/wares";
import { WARES_A_LINE } from "./FactionMallRender";
import { SHOP } from "./ServiceTabs";
import { FactionMallViewUI } from "./ui/FactionMallViewUI";

const [MALL, CHILD] = [10, 6];

/** What members buy for their honour. */
export class FactionMallPanel extends FactionMallViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PURCHASE_REPLY", this, this.showWares);
    this.addAutoListener(GlobalData.dispatcher, "PLAYER_UPDATE_HONOR", this, this.showPurse);
    this.tabs.show(SHOP);
  }

  override onOpened(): void {
    super.onOpened();
    this.showWares();
  }

  private showWares(): void {
    const wares = waresOf(MALL, CHILD);
    // Seven wares give three rows of 3, 3 and 1, because the row count is rounded up; slice stops
    // at the end by itself. No wares give no rows.
    this.list.array = Array.from({ length: Math.ceil(wares.length / WARES_A_LINE) }, (_, i) =>
      wares.slice(i * WARES_A_LINE, (i + 1) * WARES_A_LINE),
    );
    this.showPurse();
  }

  private showPurse(): void {
    this.costIcon.skin = getIconById(LADDER_HONOUR, true);
    this.costVal.text = `${PlayerModel.instance.getCurrencyById(LADDER_HONOUR)}`;
  }
}
