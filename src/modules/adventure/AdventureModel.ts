import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { getOverlapByItemId } from "../common/items";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { AdventureEvent } from "../vaultlogs/messages";
import { VaultLogsModel } from "../vaultlogs/VaultLogsModel";

/** Adventures as their shop, their copies and their entry see them. The notes of the tomb hold what the server says. */
export class AdventureModel {
  static get instance(): AdventureModel {
    return ModulesUtil.getInstance(AdventureModel);
  }

  /** What has dropped in the copy where the player is. */
  dropItems: readonly ItemRecord[] = [];
  /** The entry on the main screen, while it is shown. */
  flyTarget: Sprite | null = null;
  private _hintList: readonly number[] = [];

  get eventList(): readonly AdventureEvent[] {
    return VaultLogsModel.instance.eventList;
  }

  get nextTriggerTime(): number {
    return VaultLogsModel.instance.nextTriggerTime;
  }

  get yunLi(): number {
    return VaultLogsModel.instance.yunLi;
  }

  get point(): number {
    return VaultLogsModel.instance.point;
  }

  /** An adventure has come that the player hasn't looked at. */
  get hasNewEvent(): boolean {
    return VaultLogsModel.instance.hasNewEvent;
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
