import type { GameSignal } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { getIconById, getItemCfgById } from "../common/items";
import { StoreCfg } from "../config/StoreCfg";
import type { ItemRecord } from "../player/messages";
import { AutomaticPayAlertUI } from "./ui/AutomaticPayAlertUI";

const GEM = 4;
const [MALL, GEM_MALL] = [13, 7] as const;

/** Who may buy missing material by itself, and whether the player still wants to be asked before that. */
interface Buyer {
  _bollZiDong: boolean;
  _bollTips: boolean;
}

/** Lets a system buy the material that it misses, after a look at the price. */
export abstract class AutomaticPayAlert extends AutomaticPayAlertUI {
  protected abstract readonly buyer: Buyer;
  /** Tells that the player has decided. */
  protected abstract readonly decided: GameSignal;

  protected override initialize(): void {
    super.initialize();
    this.toggleBtn.on("click", this, () => {
      this.buyer._bollTips = this.toggleBtn.selected;
    });
    this.okBtn.on("click", this, this.decide, [true]);
    this.qXBtn.on("click", this, this.decide, [false]);
  }

  protected showMaterial(record: ItemRecord): void {
    const [itemId] = record;
    this.itemView.dataSource = record;
    this.toggleBtn.selected = this.buyer._bollTips;
    const row: Readonly<Record<number, unknown>> | null = getItemCfgById(itemId);
    const mallId = Number(row?.[Math.floor(itemId / 10_000_000) === GEM ? GEM_MALL : MALL] ?? 0);
    const [currency = 0, price = 0] = StoreCfg.instance.getCfgByitemId(mallId)?.price ?? [];
    this.coinImg.skin = currency > 0 ? getIconById(currency, true) : "";
    this.moneyTxt.text = price > 0 ? `${price}` : "商城未出售";
  }

  private decide(isWanted: boolean): void {
    this.close();
    this.buyer._bollZiDong = isWanted;
    GlobalData.dispatcher.event(this.decided);
  }
}
