/*
 * Shows the limited packs through a chain of choices: the tab sets the type, the type fills the
 * prices, and the price sets the pack. Each step picks a default and calls the next, so a refresh
 * starts at showTypes and keeps the current choice if it is still there. A timer renews the time
 * left every second and restarts the chain when the pack has run out. The model holds the end
 * times, and purchases go out through the controller or the recharge module.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { List } from "../../engine/ui/List";
import { useCurrencyConfirm } from "../common/costs";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { LimitPackCfg } from "../config/LimitPackCfg";
import { INGOT } from "../player/currencies";
import type { ItemRecord } from "../player/messages";
import { buyAfterFirstPay } from "../recharge/buyAfterFirstPay";
import { LimitPackCtrl } from "./LimitPackCtrl";
import { LimitPackModel } from "./LimitPackModel";
import { LimitPackPanelUI } from "./ui/LimitPackPanelUI";

type Pack = RowOf<"limit_pack">;
const SECOND = 1000;
/**
 * PRICE is the 190 of a price button plus the list's gap of 14, so a change to either must be made
 * here too.
 */
const [WIDTH, SLOT, PRICE] = [720, 110, 204];

/** Packs on sale for a while, by what brought them. The prices choose the pack that shows. */
export class LimitPackPanel extends LimitPackPanelUI {
  private type = 0;
  private pack: Pack | null = null;

  protected override initialize(): void {
    super.initialize();
    this.priceList.selectEnable = true;
    this.priceList.selectHandler = (index) => this.showPack(this.packs[index] ?? null);
    this.buyBtn.on("click", this, this.buy);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "LIMIT_PACK_UPDATE", this, this.showTypes);
    this.addAutoListener(this.typeTabs, "change", this, () => this.showType(this.typeTabs.getSelectGroupId()));
    this.timerLoop(SECOND, this, this.showTime);
  }

  protected override removeListeners(): void {
    // The loop is found by the caller and method that timerLoop was given, so both must match.
    this.clearTimer(this, this.showTime);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.showTypes();
  }

  private get packs(): readonly Pack[] {
    return LimitPackCfg.instance.getCfgByPackType(this.type);
  }

  private showTypes(): void {
    const types = [...LimitPackCfg.instance.getLayerCfg()];
    if (types.length === 0) {
      this.close();
      return;
    }
    // A type that is no longer listed gives -1, which becomes the first tab.
    const place = Math.max(
      0,
      types.findIndex(([type]) => type === this.type),
    );
    // The tabs show only what stands before the dot in a name: "A·B" becomes "A".
    this.typeTabs.setValue(
      types.map(([, { name }]) => name.split("·")[0] ?? ""),
      types.map(() => ""),
      types.map(([type]) => type),
    );
    this.typeTabs.x = (WIDTH - this.typeTabs.listTab.width) / 2;
    this.typeTabs.visible = types.length > 1;
    this.typeTabs.selectedIndex = place;
    // Called directly, so that a refresh doesn't depend on the tabs raising a change.
    this.showType(types[place]?.[0] ?? 0);
  }

  private showType(type: number): void {
    this.type = type;
    fill(this.priceList, this.packs, PRICE);
    const { packs } = this;
    // The pack from before the refresh is looked up by id, not by place, because the list may have
    // shifted; if it is gone, the first one shows.
    const place = Math.max(
      0,
      packs.findIndex(({ id }) => id === this.pack?.id),
    );
    this.priceList.selectedIndex = place;
    this.showPack(packs[place] ?? null);
  }

  private showPack(pack: Pack | null): void {
    this.pack = pack;
    if (!pack) return;
    this.nameTxt.text = pack.name;
    const rewards = pack.rewards.map(([id, count]): ItemRecord => [id, count, 0, null]);
    fill(this.rewardList, rewards, SLOT);
    // Free means neither a recharge product nor a price in ingots; such a pack also gets the red
    // dot.
    const isFree = pack.rechargeId === 0 && pack.cost <= 0;
    this.buyBtn.label = isFree ? "免费领取" : "购买";
    this.rpImg.visible = isFree;
    this.showTime();
  }

  private showTime(): void {
    const end = LimitPackModel.instance.getLimitPackItemInfo(this.pack?.id ?? 0)?.[2] ?? 0;
    this.timeTxt.text = `剩余时间：${timeStampToHHMMSS(end)}`;
    // A pack without an offer has an end of 0 and must not restart the chain every second.
    if (end > 0 && end <= GlobalData.serverTime) this.showTypes();
  }

  private buy(): void {
    const { pack } = this;
    if (!pack) return;
    const buy = (): void => LimitPackCtrl.instance.buyLimitPack([pack.id]);
    // A recharge product goes first, even if a cost is set as well. A price in ingots has to be
    // confirmed, and a free pack is requested at once.
    if (pack.rechargeId > 0) buyAfterFirstPay(pack.rechargeId);
    else if (pack.cost > 0) useCurrencyConfirm(INGOT, pack.cost, buy);
    else buy();
  }
}

/** A single line in the middle. */
function fill(list: List, rows: readonly unknown[], step: number): void {
  // Three prices at a step of 204 make a width of 612 and start at (720 - 612) / 2 = 54.
  list.width = rows.length * step;
  list.x = (WIDTH - rows.length * step) / 2;
  list.array = rows;
}
