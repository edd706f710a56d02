import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { VaultLogsModel } from "../vaultlogs/VaultLogsModel";

/** The adventure shop: what the player can pay, and what he wants to be reminded of. */
export class AdventureModel {
  static get instance(): AdventureModel {
    return ModulesUtil.getInstance(AdventureModel);
  }

  private _hintList: readonly number[] = [];

  get point(): number {
    return VaultLogsModel.instance.point;
  }

  get hintList(): readonly number[] {
    return this._hintList;
  }

  set hintList(value: readonly number[]) {
    this._hintList = value;
    this.checkShopRP();
    GlobalData.dispatcher.event("ADVENTURE_HINT_LIST_UPDATE");
  }

  pointsChanged(): void {
    this.checkShopRP();
    GlobalData.dispatcher.event("ADVENTURE_POINT_UPDATE");
  }

  private checkShopRP(): void {
    const canPay = this.hintList.some((id) => {
      const price = DataCfg.getCfgById("adventure_shop", id)?.price[1];
      return price !== undefined && price <= this.point;
    });
    RedPointCtrl.instance.setRPProperty("adventureShopRP", canPay);
  }
}
