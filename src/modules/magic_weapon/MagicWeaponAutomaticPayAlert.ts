import { GlobalData } from "../../base/GlobalData";
import { getIconById, getItemCfgById } from "../common/items";
import { StoreCfg } from "../config/StoreCfg";
import type { ItemRecord } from "../player/messages";
import { memberOf } from "../ride/members";
import type { RideCommonModel } from "../ride/RideCommonModel";
import { RideModel } from "../ride/RideModel";
import { AutomaticPayAlertUI } from "./ui/AutomaticPayAlertUI";

const GEM = 4;
const [MALL, GEM_MALL] = [13, 7] as const;

/** The material, and the system that eats it; without one it is the mount. */
type AutomaticPayParam = readonly [...ItemRecord, skinFuncId?: number];

/** Lets a system buy the material that it misses, after a look at the price. */
export class MagicWeaponAutomaticPayAlert extends AutomaticPayAlertUI {
  private model: RideCommonModel = RideModel.instance;

  protected override initialize(): void {
    super.initialize();
    this.toggleBtn.on("click", this, () => {
      this.model._bollTips = this.toggleBtn.selected;
    });
    this.okBtn.on("click", this, this.decide, [true]);
    this.qXBtn.on("click", this, this.decide, [false]);
  }

  protected override setOpenParam(param: AutomaticPayParam | null): void {
    if (!param) return;
    const [itemId, count, uid, detail, skinFuncId = 0] = param;
    this.model = memberOf(skinFuncId)?.model ?? RideModel.instance;
    this.itemView.dataSource = [itemId, count, uid, detail];
    this.toggleBtn.selected = this.model._bollTips;
    const row: Readonly<Record<number, unknown>> | null = getItemCfgById(itemId);
    const mallId = Number(row?.[Math.floor(itemId / 10_000_000) === GEM ? GEM_MALL : MALL] ?? 0);
    const [currency = 0, price = 0] = StoreCfg.instance.getCfgByitemId(mallId)?.price ?? [];
    this.coinImg.skin = currency > 0 ? getIconById(currency, true) : "";
    this.moneyTxt.text = price > 0 ? `${price}` : "商城未出售";
  }

  private decide(isWanted: boolean): void {
    this.close();
    this.model._bollZiDong = isWanted;
    GlobalData.dispatcher.event("MAGIC_WEAPON_ZIDONG");
  }
}
