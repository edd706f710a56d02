import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import type { ExchangeInfo } from "./messages";

/** What a festival's shop gives, and how often the player has had it. */
export interface Goods {
  readonly row: RowOf<"operation_exchange">;
  readonly bought: number;
}

/** What the festivals' shops give for their own currencies. */
export class ActivityCizhouExchangeModel {
  static get instance(): ActivityCizhouExchangeModel {
    return ModulesUtil.getInstance(ActivityCizhouExchangeModel);
  }

  private readonly infos = new Map<number, ExchangeInfo>();

  getAllActivityId(): readonly number[] {
    return [...new Set(DataCfg.rows("operation_exchange").map(({ func }) => func))];
  }

  parseActivityRelyInfo(info: ExchangeInfo): void {
    this.infos.set(info[0], info);
    GlobalData.dispatcher.event("ActivityCizhouExchangeShopInfoUpdata");
  }

  /** On the server's clock; 0 until it is known. */
  getActivityInfo(funcId: number): { readonly endTime: number } {
    return { endTime: this.infos.get(funcId)?.[2] ?? 0 };
  }

  getActivityCizhouExchangeData(funcId: number, templateId: number, type: number): readonly Goods[] {
    const bought = new Map(this.infos.get(funcId)?.[3]);
    return DataCfg.rows("operation_exchange")
      .filter((row) => row.func === funcId && row.templateId === templateId && row.type === type)
      .map((row) => ({ row, bought: bought.get(row.id) ?? 0 }));
  }
}
