/*
 * Carries requests about beasts to the server, stores the replies in BeastModel and works out what
 * the player can do next. A reply first goes into the model, then through tell, which renews the
 * hints with checkRP before it raises the event, so listening views read fresh data. Bag changes
 * lead to the same checkRP. The search methods each look for one kind of step, and checkRP gathers
 * their results into the hint fields and the red points. Sending a request changes nothing here;
 * that waits for the reply.
 */
import type { RowOf } from "../../../content/table";
import type { GameSignal } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { AttrPair } from "../../utils/attr/attributes";
import { BagModel } from "../bag/BagModel";
import { BaseCtrl } from "../common/BaseCtrl";
import { getStarById } from "../common/itemIds";
import { compareGear, getItemQualityById } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { beastSlots } from "../itemTip/beastSlots";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { BeastModel } from "./BeastModel";
import {
  awakeningOrder,
  BEAST_BAG,
  needsOf,
  nextAwakening,
  partOfGear,
  slotAttrs,
  strengthOf,
  testDeploy,
  weakestPart,
} from "./beastRules";
import type { BeastPart, BeastSlot } from "./messages";
import * as messages from "./messages";

const [BEASTS, FORMATION] = [91000, 901513];
const CONFIRM_COST = 735;

const SLOTS_RP = "greatBeastEquipRP";
const REFINE_RP = "greatBeastRefineRP";

type Cost = readonly (readonly [itemId: number, count: number])[];
/**
 * Keyed by slot id. A slot with nothing to do has no key at all, so readers ask with in and need
 * not look at the value.
 */
type Hints<T> = Readonly<Record<number, T>>;

/** Only the first entry of a cost counts. */
const canPay = ([first]: Cost): boolean => !!first && BagModel.instance.getItemCountById(first[0]) >= first[1];

/** Speaks with the server for the beasts, and knows what the player can do for them next. */
export class BeastCtrl extends BaseCtrl {
  static get instance(): BeastCtrl {
    return BaseCtrl.single(BeastCtrl);
  }

  /** What can be done now, by slots that have something to do. */
  beastEquipUpgradeRedData: Hints<number> = {};
  beastEquipWearRedData: Hints<readonly number[]> = {};
  beastBattleRedData: Hints<number> = {};
  beastJuexingRedData: Hints<number> = {};
  beastUnlockRedData: Hints<true> = {};
  beastRefineRedData: readonly number[] = [];
  private _cfgArr: readonly RowOf<"beast_group">[] = [];

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.slots, this, this.onDivineBeastInfoReqly);
    this.hear(messages.worn, "DIVINE_BEAST_EQUIP_WEAR_REQLY");
    this.hear(messages.strengthened, "DIVINE_BEAST_STRENGTHEN_REQLY");
    this.hear(messages.awakened, "DIVINE_BEAST_ACTIVE_REQLY");
    this.hear(messages.deployed, "DIVINE_BEAST_ON_REQLY");
    channel.subscribe(messages.refineRaised, this, this.onDivineBeastRefineReqly);
    this.hear(messages.slotAdded, "DIVINE_BEAST_ADD_MAX_REQLY");
    channel.subscribe(messages.refine, this, this.onDivineBeastRefineInfoReqly);
    this.hear(messages.allWorn, "DIVINE_BEAST_EQUIP_ALL_WEAR_REQLY");
    // Costs and wearable gear depend on the bag, so its changes renew the hints as well. callLater
    // puts this off, and no beast event follows, just the RED_POINT that checkRP raises.
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => timer.callLater(this, this.checkRP));
    // The subscriptions stand before these two requests, so that no answer can arrive unheard.
    channel.publish(messages.askSlots);
    channel.publish(messages.askRefine);
    this._cfgArr = awakeningOrder();
    beastSlots.strongAttrs = (slotId, part) => this.getBeastSlotStrongAttr(slotId, part) ?? [];
    beastSlots.lowestEquip = (part) => this.getSlotLowestEquipByPart(part);
  }

  /** The parent has to be there before what hangs under it. */
  override redDotInit(): void {
    const points = RedPointCtrl.instance;
    points.setRPProperty(SLOTS_RP, false);
    points.registerFuncIDProperty(BEASTS, SLOTS_RP);
    points.registerFuncIDProperty(FORMATION, REFINE_RP);
  }

  // ---- replies

  private onDivineBeastInfoReqly([slots]: readonly [readonly BeastSlot[]]): void {
    BeastModel.instance.beastSlotList = slots;
    this.tell("DIVINE_BEAST_INFO_REQLY");
  }

  private onDivineBeastRefineInfoReqly(refine: readonly [readonly messages.RefineEntry[]]): void {
    // Keeps the reply as it came, a list inside a tuple, which is why readers take [0] first.
    BeastModel.instance.divineBeastRefine = refine;
    this.tell("DIVINE_BEAST_REFINE_REQLY");
  }

  private onDivineBeastRefineReqly([code, entry]: readonly [number, messages.RefineEntry | null]): void {
    // An error code is reported without ending the handler: an entry sent with it is still saved,
    // and views are still told.
    if (code !== 0) noticeError(code);
    if (entry) BeastModel.instance.saveRefine(entry);
    this.tell("DIVINE_BEAST_REFINE_REQLY");
  }

  /**
   * Serves the replies made of a code and a slot, which differ just in the event raised. As with
   * refining, an error code does not keep a slot from being saved.
   */
  private hear(reply: typeof messages.worn, event: GameSignal): void {
    Channel.instance.subscribe(reply, this, ([code, slot]) => {
      if (code !== 0) noticeError(code);
      if (slot) BeastModel.instance.saveSlot(slot);
      this.tell(event);
    });
  }

  /** Views read the hints as soon as they hear. */
  private tell(event: GameSignal): void {
    this.checkRP();
    GlobalData.dispatcher.event(event);
  }

  // ---- requests

  wear(slotId: number, itemId: number): void {
    Channel.instance.publish(messages.wear, [slotId, itemId]);
  }

  wearAll(slotId: number): void {
    Channel.instance.publish(messages.wearAll, [slotId]);
  }

  strengthen(slotId: number): void {
    Channel.instance.publish(messages.strengthen, [slotId]);
  }

  deploy(slotId: number, beastId: number): void {
    Channel.instance.publish(messages.deploy, [slotId, beastId]);
  }

  awaken(slotId: number, beastId: number): void {
    Channel.instance.publish(messages.awaken, [slotId, beastId]);
  }

  raiseRefine(type: number): void {
    Channel.instance.publish(messages.raiseRefine, [type]);
  }

  publishAddSlot(): void {
    Channel.instance.publish(messages.buySlot, [this.getLockBeastSlotID()]);
  }

  askAddBeastSlot(): void {
    const [cost] = DataCfg.getCfgById("beast_position", this.getLockBeastSlotID())?.itemCost ?? [];
    if (!cost) return;
    const buy = [() => this.publishAddSlot()];
    WindowManager.instance.openDialog(CONFIRM_COST, [...cost, "增加一个神兽上阵位", buy, null]);
  }

  // ---- slots

  private get slots(): readonly BeastSlot[] {
    // Empty until the server has answered, so lookups need no null test; checkRP asks the model
    // itself where the difference counts.
    return BeastModel.instance.beastSlotList ?? [];
  }

  /**
   * A slot is read by position: [0] its id, [1] its parts, [2] the deployed beast, [4] the beast
   * from which the next awakening is sought. A part holds its number, the item id and the level.
   */
  getBeastSlotByID(slotId: number): BeastSlot | null {
    return this.slots.find(([id]) => id === slotId) ?? null;
  }

  /** What a slot wears; a slot that isn't owned wears nothing. */
  partsOf(slotId: number): readonly BeastPart[] {
    return this.getBeastSlotByID(slotId)?.[1] ?? [];
  }

  getBeastSlotBattleEquipId(slotId: number, partId: number): number {
    return this.partsOf(slotId).find(([part]) => part === partId)?.[1] ?? 0;
  }

  /** The slot that is bought next: one that can be paid, else the first one that is for sale; 0 for none. */
  getLockBeastSlotID(): number {
    return this.searchSlotUnlock() || (this.slotsForSale[0]?.id ?? 0);
  }

  /**
   * A slot with an eraLimit above 0 or without a cost is left out, even when it is not owned.
   */
  private get slotsForSale(): RowOf<"beast_position">[] {
    return DataCfg.rows("beast_position").filter(
      ({ id, eraLimit, itemCost }) => !this.getBeastSlotByID(id) && eraLimit <= 0 && itemCost.length > 0,
    );
  }

  getBeastSlotTotalAttr(slotId: number): readonly AttrPair[] {
    const slot = this.getBeastSlotByID(slotId);
    return slot ? slotAttrs(slot) : [];
  }

  getBeastSlotStrongAttr(slotId: number, partId: number): readonly AttrPair[] | null {
    const part = this.partsOf(slotId).find(([id]) => id === partId);
    return part ? (this.getBeastLevelCfg(partId, part[2])?.attr ?? []) : null;
  }

  getBeastLevelCfg(part: number, level: number): RowOf<"beast_strength"> | null {
    return strengthOf(part, level);
  }

  /**
   * Compares plain item ids. With 0 and 5007 worn in two slots it gives 0; -1 is kept for a part
   * that no slot has.
   */
  getSlotLowestEquipByPart(partId: number): number {
    const worn = this.slots.flatMap(([, parts]) => parts.filter(([part]) => part === partId).map(([, id]) => id));
    return worn.length > 0 ? Math.min(...worn) : -1;
  }

  // ---- beasts

  private get beastIds(): number[] {
    return DataCfg.rows("beast_group").map(({ beastId }) => beastId);
  }

  get minBeastID(): number {
    return this.getNextBeastID(0);
  }

  /**
   * Picks by value, not by table order: with ids 1, 3 and 7, 3 leads to 7, 7 to 0, and the 0 of
   * minBeastID to 1.
   */
  getNextBeastID(beastId: number): number {
    const higher = this.beastIds.filter((id) => id > beastId);
    return higher.length > 0 ? Math.min(...higher) : 0;
  }

  checkBeastBattleLackEquip(
    beastId: number,
    slotEquips: readonly BeastPart[],
  ): readonly [passes: boolean, lack: readonly string[]] {
    const { passes, failing } = testDeploy(beastId, slotEquips);
    return [passes, failing.map(({ need }) => need.join("&"))];
  }

  checkBeastBattleByEquip(
    beastId: number,
    slotEquips: readonly BeastPart[],
  ): readonly [passes: boolean, failing: readonly number[]] {
    const { passes, failing } = testDeploy(beastId, slotEquips);
    return [passes, failing.map(({ itemId }) => itemId)];
  }

  /** One piece to aim for by each need of a beast, part by part. */
  getBeastBattleNeedEquip(beastId: number): { readonly itemId: number }[] {
    return needsOf(beastId).map(([quality, star], i) => this.getBeastGroupBy(i + 1, quality, star));
  }

  /**
   * Quality and star must match exactly, so a better piece is not taken; the first fitting row
   * wins, and itemId is 0 when none fits.
   */
  getBeastGroupBy(part: number, quality: number, star: number): { readonly itemId: number } {
    const row = DataCfg.rows("item_beast").find(
      ({ id, inlayNumber }) => inlayNumber === part && getItemQualityById(id) === quality && getStarById(id) === star,
    );
    return { itemId: row?.id ?? 0 };
  }

  isBeastBattle(slotId: number, beastId: number): boolean {
    return this.getBeastSlotByID(slotId)?.[2] === beastId;
  }

  isBeastBattlePass(slotId: number, beastId: number): boolean {
    return testDeploy(beastId, this.partsOf(slotId)).passes;
  }

  getNextJuexingBeastCfg(beastId: number): RowOf<"beast_group"> | null {
    return nextAwakening(beastId, this._cfgArr);
  }

  getRefineLv(refineType: number): number {
    return BeastModel.instance.divineBeastRefine?.[0].find(([type]) => type === refineType)?.[1] ?? 0;
  }

  // ---- what can be done next

  isEquipWearUpgrade(slotId: number, itemId: number): boolean {
    // No match here means the slot lacks the part this item fits, and the answer is false. An
    // empty part, with an id of 0 or less, takes any fitting item; a filled one needs a strictly
    // better item, so an equal one gives no hint.
    const worn = this.partsOf(slotId).find(([part]) => part === partOfGear(itemId));
    return !!worn && (worn[1] <= 0 || compareGear(itemId, worn[1]) > 0);
  }

  /**
   * null before the server has answered. A type is listed while its level is below blessing and
   * its cost can be paid: with a blessing of 10, level 9 can be listed, level 10 cannot.
   */
  searchUpgradeRefine(): number[] | null {
    const entries = BeastModel.instance.divineBeastRefine?.[0];
    if (!entries) return null;
    return entries
      .filter(([type, level]) => {
        const row = DataCfg.getCfgById("beast_refine", type);
        return row && level < row.blessing && canPay(row.items);
      })
      .map(([type]) => type);
  }

  searchUpgradeEquip(slotId: number): readonly [level: number, part: number] | null {
    const weakest = weakestPart(this.partsOf(slotId));
    return weakest && [weakest[2], weakest[0]];
  }

  /**
   * null for an empty bag or an unowned slot, but an empty list when nothing held is better, so
   * checkRP tests the length too.
   */
  searchUpgradeWear(slotId: number): number[] | null {
    const held = BagModel.instance.getItemsByBagId(BEAST_BAG) ?? [];
    if (held.length === 0 || !this.getBeastSlotByID(slotId)) return null;
    return this.partsOf(slotId)
      .map(([part]) => part)
      .filter((part) => held.some(([id]) => partOfGear(id) === part && this.isEquipWearUpgrade(slotId, id)));
  }

  searchBeastBattle(slotId: number): number {
    const slot = this.getBeastSlotByID(slotId);
    if (!slot) return 0;
    // findLast takes the last fitting row of the table. With beast 1 deployed and the needs of 2
    // and 3 met, listed in that order, it gives 3; with no fitting id above the deployed one it
    // gives 0.
    return this.beastIds.findLast((id) => id > slot[2] && testDeploy(id, slot[1]).passes) ?? 0;
  }

  /**
   * Three things have to hold: a beast follows in the awakening order, the slot's parts meet that
   * beast's needs, and its riseCost can be paid. Otherwise the result is 0, which checkRP drops.
   */
  searchBeastJuexing(slotId: number): number {
    const slot = this.getBeastSlotByID(slotId);
    const next = slot && this.getNextJuexingBeastCfg(slot[4]);
    return next && this.isBeastBattlePass(slotId, next.beastId) && canPay(next.riseCost) ? next.beastId : 0;
  }

  searchSlotUnlock(): number {
    return this.slotsForSale.find(({ itemCost }) => canPay(itemCost))?.id ?? 0;
  }

  /**
   * Goes through the owned slots in their stored order. Buying a slot and refining are not looked
   * at, since they concern no owned slot.
   */
  getBeastFirstRedSlotID(): number {
    const hints = [
      this.beastEquipUpgradeRedData,
      this.beastEquipWearRedData,
      this.beastBattleRedData,
      this.beastJuexingRedData,
    ];
    return this.slots.find(([id]) => hints.some((hint) => id in hint))?.[0] ?? 0;
  }

  checkRP(): void {
    // Falsy results are dropped, so 0 and null both leave a slot without a key. An empty array is
    // truthy and would pass, which is why the wear search below is turned to null first.
    const bySlot = <T>(search: (slotId: number) => T | null): Record<number, T> =>
      Object.fromEntries(
        this.slots.flatMap(([id]) => {
          const found = search(id);
          return found ? [[id, found]] : [];
        }),
      );
    this.beastEquipUpgradeRedData = bySlot((id) => this.payablePart(id));
    this.beastEquipWearRedData = bySlot((id) => {
      const parts = this.searchUpgradeWear(id);
      return parts?.length ? parts : null;
    });
    this.beastBattleRedData = bySlot((id) => this.searchBeastBattle(id));
    this.beastJuexingRedData = bySlot((id) => this.searchBeastJuexing(id));
    // Nothing is for sale before the server has told what is owned.
    const forSale = BeastModel.instance.beastSlotList ? this.searchSlotUnlock() : 0;
    this.beastUnlockRedData = forSale > 0 ? { [forSale]: true } : {};
    this.beastRefineRedData = this.searchUpgradeRefine() ?? [];
    const points = RedPointCtrl.instance;
    for (const [i, hint] of [
      this.beastEquipUpgradeRedData,
      this.beastEquipWearRedData,
      this.beastBattleRedData,
      this.beastJuexingRedData,
      this.beastUnlockRedData,
    ].entries()) {
      // Names end in $1 to $5 by place in the list: strengthen, wear, deploy, awaken, buy.
      // Reordering the list would light the wrong points.
      points.setRPProperty(`${SLOTS_RP}$${i + 1}`, Object.keys(hint).length > 0);
    }
    points.setRPProperty(REFINE_RP, this.beastRefineRedData.length > 0);
    // The same point may stand for another slot now.
    GlobalData.dispatcher.event("RED_POINT", SLOTS_RP);
  }

  /** The part that is strengthened next, when that costs something and can be paid. */
  private payablePart(slotId: number): number {
    const [level, part] = this.searchUpgradeEquip(slotId) ?? [];
    // Compares with undefined because a level of 0 is falsy and would be lost in a plain truth
    // test.
    const row = level === undefined || part === undefined ? null : this.getBeastLevelCfg(part, level);
    return row && canPay(row.cost) ? row.part : 0;
  }
}
