import { GlobalData } from "../../base/GlobalData";
import { getOverlapByItemId } from "../common/items";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { VaultLogsModel } from "../vaultlogs/VaultLogsModel";

/** The adventure shop: what the player can pay, and what he wants to be reminded of. */
export class AdventureModel {
  static get instance(): AdventureModel {
    return ModulesUtil.getInstance(AdventureModel);
  }

  /** What has dropped in the copy where the player is. */
  dropItems: readonly ItemRecord[] = [];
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

  /** Stacks that are there are filled first; the rest lies beside them. */
  addDropItem([id, count, uid, detail]: ItemRecord): void {
    const most = getOverlapByItemId(id);
    let left = count;
    const filled = this.dropItems.map((record): ItemRecord => {
      const [held, amount, ...more] = record;
      if (held !== id || amount >= most) return record;
      const added = Math.min(left, most - amount);
      left -= added;
      return [held, amount + added, ...more];
    });
    this.dropItems = left > 0 ? [...filled, [id, left, uid, detail]] : filled;
  }

  set dropItemsUpdated(isUpdated: boolean) {
    if (isUpdated) GlobalData.dispatcher.event("ADVENTURE_DROP_ITEMS_UPDATE");
  }

  clearDrops(): void {
    this.dropItems = [];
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
