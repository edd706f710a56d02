/*
 * Keeps the held, taken and daily counts of elixirs and decides from them what can be taken.
 * Server data come in through items and updateInfo; each stores its part, then runs checkRP, then
 * fires its event, so listeners find redArry up to date. Limits are not stored but worked out on
 * each call from the current position and VIP level, which is why checkRP must run again when
 * those change.
 */
import { GlobalData } from "../../base/GlobalData";
import type { AttrPair } from "../../utils/attr/attributes";
import { calcAttr } from "../common/AttrUtil";
import { ModulesUtil } from "../common/ModulesUtil";
import { XianDanCfg } from "../config/XianDanCfg";
import { XianweiRiseCfg } from "../config/XianweiRiseCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { MagicPositionModel } from "../magicPosition/MagicPositionModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { vipFacts } from "../vip/facts";
import { dailyLimit, limitAt, nextLimit } from "./limits";
import type { Counted, KindUse } from "./messages";

export const ELIXIRS = 901306;

/** The elixirs that the player holds, and those that he has taken. */
export class XianDanModel {
  static get instance(): XianDanModel {
    return ModulesUtil.getInstance(XianDanModel);
  }

  /** Kinds with something that can be taken now. */
  redArry: Readonly<Record<number, boolean>> = {};
  private held: ReadonlyMap<number, number> = new Map();
  /**
   * Keyed by item id and counted over all time, unlike today, which is keyed by kind.
   */
  private readonly taken = new Map<number, number>();
  private readonly today = new Map<number, number>();

  /**
   * Replaces the whole map, so an elixir that is absent from the list counts as 0 held.
   */
  set items(items: readonly Counted[]) {
    this.held = new Map(items);
    this.checkRP();
    GlobalData.dispatcher.event("XIANDAN_ITEMS_UPDATE");
  }

  /**
   * Merges instead of replacing: one kind's daily count and the totals of the listed items are
   * set, and everything else stays. The counts are new totals, not amounts to add.
   */
  updateInfo([kind, today, items]: KindUse): void {
    this.today.set(kind, today);
    for (const [itemId, count] of items) this.taken.set(itemId, count);
    this.checkRP();
    GlobalData.dispatcher.event("XIANDAN_INFO_UPDATE");
  }

  getItemCountById(itemId: number): number {
    return this.held.get(itemId) ?? 0;
  }

  getUseCountById(itemId: number): number {
    return this.taken.get(itemId) ?? 0;
  }

  getLimit(itemId: number): number {
    return limitAt(itemId, MagicPositionModel.Instance.position);
  }

  /**
   * Gives "" when no later position raises the limit or when that position has no configuration;
   * the panel then leaves its hint empty.
   */
  getNextName(itemId: number): string {
    const next = nextLimit(itemId, MagicPositionModel.Instance.position);
    return next ? (XianweiRiseCfg.instance.getCfgById(next[0])?.name ?? "") : "";
  }

  getNextLimit(itemId: number): number {
    return nextLimit(itemId, MagicPositionModel.Instance.position)?.[1] ?? 0;
  }

  getUseCountBySId(kind: number): number {
    return this.today.get(kind) ?? 0;
  }

  getLimitByVipLv(): number {
    return dailyLimit(vipFacts.vipLevel());
  }

  isUsable(itemId: number): boolean {
    // The last two digits of an item id are its kind: 13740031 counts against the daily limit of
    // kind 31. All elixirs of a kind share that limit.
    const isDayOpen = this.getUseCountBySId(itemId % 100) < this.getLimitByVipLv();
    return isDayOpen && this.getItemCountById(itemId) > 0 && this.getUseCountById(itemId) < this.getLimit(itemId);
  }

  /** All that the elixirs have given so far. */
  get attrs(): AttrPair[] {
    // Each attribute is multiplied by the number taken and merged into the sum by calcAttr: an
    // attribute pair [3, 50] taken 4 times adds [3, 200]. An id without a configuration adds
    // nothing.
    return [...this.taken].reduce((sum: AttrPair[], [itemId, count]) => {
      const gains = XianDanCfg.instance.getCfgById(itemId)?.attrs ?? [];
      return calcAttr(
        sum,
        gains.map(([attrId, value]) => [attrId, value * count]),
      );
    }, []);
  }

  checkRP(): void {
    const cfg = XianDanCfg.instance;
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(ELIXIRS);
    // While the function is closed every kind is unlit, whatever the player holds. Otherwise one
    // usable elixir is enough to light its kind.
    const isLit = (kind: number): boolean => isOpen && cfg.getIdsBySId(kind).some((id) => this.isUsable(id));
    // A new object is built on each call, so redArry should be read again after an event instead
    // of being kept.
    this.redArry = Object.fromEntries(cfg.sIds.map((kind) => [kind, isLit(kind)]));
    RedPointCtrl.instance.setRPProperty("xianDanRP", Object.values(this.redArry).includes(true));
  }
}
