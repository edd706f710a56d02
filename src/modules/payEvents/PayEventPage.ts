/*
 * Fills the common claim page for whichever payment event owns the window. The record is looked up
 * by panelId, and title, rows, foot and end all follow from it and from the standing in
 * PayEventModel. The page keeps no standing of its own: claims and make-ups leave through
 * PayEventCtrl, and the model dispatches an event once the server has told the new state. What the
 * record counts decides how a tier is worded, how its progress is measured and where its button
 * leads.
 */
import { alert } from "../common/alerts";
import { useCurrencyConfirm } from "../common/costs";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";
import { fillSlots } from "../item/fillSlots";
import { INGOT } from "../player/currencies";
import { getPrizeStr } from "../recharge/prices";
import { PrivilegeStrip } from "../shangyehua/PrivilegeStrip";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { PayEventCtrl } from "./PayEventCtrl";
import { PayEventModel, type PayTier, payTiersOf } from "./PayEventModel";
import { type PayEvent, payEvents } from "./payEvents";

const [RECHARGE, STORE, CARDS] = [111, 75, 902103];
const [MOST_SLOTS, IN_ROW, SLOT_STEP, SLOT_SCALE] = [10, 5, 66, 0.6];
const [SLOTS_X, SLOTS_Y] = [346, 154];

/**
 * Returns a handler rather than opening at once, so it can be handed to a button.
 */
const goto = (panelId: number) => (): void => WindowManager.instance.open(panelId);
const gotoRecharge = goto(RECHARGE);
const gotoCards = (): void => WindowManager.instance.openDialog(CARDS);
const gotoStore = (): void => WindowManager.instance.openByActionId(STORE);

/** The first days of a server, when cards help most. */
const RUSHES = [902112, 902113];

/** The tiers of whichever event has the window. */
export class PayEventPage extends ClaimPage {
  /**
   * Covers all payment events, not just the one of this window; names that several of them share
   * are listed once.
   */
  protected readonly changes = [...new Set(payEvents.map(({ event }) => event))];
  private offer: PrivilegeStrip | null = null;
  private readonly slots: BaseItem[] = [];

  /**
   * Looked up on each use, and throws if a window is registered for this page without an entry in
   * payEvents.
   */
  private get record(): PayEvent {
    const event = payEvents.find(({ panelId }) => panelId === this.panelId);
    if (!event) throw new Error(`window ${this.panelId} has no event`);
    return event;
  }

  protected get title(): string {
    return this.record.title;
  }

  protected get about(): string {
    return this.record.about;
  }

  protected override get end(): number {
    return PayEventModel.instance.standingOf(this.record)?.end ?? 0;
  }

  override onOpened(): void {
    super.onOpened();
    if (this.record.banner) this.bannerImg.skin = this.record.banner;
    this.showLast();
  }

  /** What awaits who pays on all days, in two rows of five. */
  private showLast(): void {
    const rewards = this.record.showsLast ? (payTiersOf(this.record).at(-1)?.rewards ?? []) : [];
    // Starts at the number of slots that exist, so opening again adds only those still lacking, up
    // to ten.
    for (let i = this.slots.length; i < Math.min(MOST_SLOTS, rewards.length); i++) {
      const slot = this.addChild(BaseItem.create());
      slot.scale(SLOT_SCALE, SLOT_SCALE);
      // The seventh slot, i = 6, lands in the second row and second column: x = 346 + 66 = 412, y
      // = 154 + 66 = 220.
      slot.pos(SLOTS_X + (i % IN_ROW) * SLOT_STEP, SLOTS_Y + Math.floor(i / IN_ROW) * SLOT_STEP);
      this.slots.push(slot);
    }
    fillSlots(this.slots, rewards);
  }

  protected override ask(): void {
    PayEventCtrl.instance.ask(this.record);
  }

  protected get rows(): readonly Claimable[] {
    const event = this.record;
    // Spending events may name the window where their ingots are spent; the store stands in for
    // the others.
    const spend = event.spentIn ? goto(event.spentIn) : gotoStore;
    const way = event.counted === "ingots" ? (["去消费", spend] as const) : (["前往充值", gotoRecharge] as const);
    // Worked out once for all rows. The includes below compares by identity, so both calls of
    // payTiersOf must yield the same row objects.
    const next = this.nextOfGrades();
    return payTiersOf(event).map((tier) => ({
      id: tier.id,
      text: this.textOf(tier),
      progress: this.progressOf(tier),
      rewards: tier.rewards,
      state: PayEventModel.instance.stateOf(event, tier),
      claim: () => PayEventCtrl.instance.claim(event, tier.id),
      go: next.includes(tier) ? ["补签", () => this.makeUp(tier)] : way,
    }));
  }

  /** The tiers that are nearest in grades whose missed days can be made up for. */
  private nextOfGrades(): readonly PayTier[] {
    const event = this.record;
    const { missing } = PayEventModel.instance.standingOf(event) ?? { missing: [] };
    if (!event.makeUp) return [];
    const open = payTiersOf(event).filter((tier) => PayEventModel.instance.stateOf(event, tier) === ClaimState.notYet);
    const gradeOf = ({ id }: PayTier): number => event.form.nameOf(id)[0] ?? 0;
    // The index in missing is the grade. With [0, 2, 0] only grade 1 gives a tier, its first that
    // is notYet; a grade with no such tier adds nothing.
    return missing.flatMap((days, grade) => (days > 0 ? (open.find((tier) => gradeOf(tier) === grade) ?? []) : []));
  }

  private makeUp(tier: PayTier): void {
    const event = this.record;
    const [grade = 0] = event.form.nameOf(tier.id);
    // The prices are a list by grade, like missing.
    const price = BlendCfg.instance.getIntParam(event.makeUp?.prices ?? 0)?.[grade] ?? 0;
    const days = PayEventModel.instance.standingOf(event)?.missing[grade] ?? 0;
    const text = `花费<span style="color:#ffd592">${price}元宝</span>补签1天（每日充值${getPrizeStr(tier.need)}）？<br>还可补签${days}天`;
    // The request goes out only from the innermost callback, after the alert and the currency
    // confirmation.
    alert("补签", text, [() => useCurrencyConfirm(INGOT, price, () => PayEventCtrl.instance.makeUp(event, grade))], []);
  }

  /**
   * The first match wins, so the order matters: an event with spentIn also counts ingots or
   * something else, and would get another button if the later tests came first.
   */
  protected override get foot(): ClaimFoot | null {
    const { counted, offersPrivilege, makeUp, spentIn } = this.record;
    // Created on first need and then reused, since the foot may be asked for again and again.
    if (offersPrivilege) return { bar: (this.offer ??= PrivilegeStrip.create()) };
    const total = PayEventModel.instance.standingOf(this.record)?.total ?? 0;
    if (RUSHES.includes(this.record.funcId)) return { text: this.sumOf(total), button: ["前往激活", gotoCards] };
    if (spentIn) return { text: this.sumOf(total), button: ["去消费", goto(spentIn)] };
    if (counted === "yuan") return { text: this.sumOf(total), button: ["前往充值", gotoRecharge] };
    if (makeUp) return { text: "错过的日子可以补签", button: ["前往充值", gotoRecharge] };
    if (counted === "ingots") return { text: this.sumOf(total), button: ["前往激活", gotoRecharge] };
    return null;
  }

  private sumOf(total: number): string {
    return this.record.counted === "yuan" ? `已累计充值${getPrizeStr(total)}` : `已累计消费${total}元宝`;
  }

  private textOf({ need, days }: PayTier): string {
    const price = getPrizeStr(need);
    switch (this.record.counted) {
      case "yuan":
        return `充值${price}`;
      case "ingots":
        return `累计消费${need}元宝`;
      case "days":
        return need > 0 ? `累计${days}天，每日充值${price}` : `累计${days}天充值任意金额`;
      default:
        return `单笔充值${price}`;
    }
  }

  /**
   * Counted in the unit of the event: payments against the limit, a sum against the need, or days
   * against the days. One waiting and two claimed of a limit of 5 give [3, 5].
   */
  private progressOf(tier: PayTier): readonly [reached: number, needed: number] {
    const standing = PayEventModel.instance.standingOf(this.record);
    const { counted, form } = this.record;
    if (counted === "payments") {
      const [, waiting = 0, claimed = 0] = standing?.tiers.find(([id]) => id === tier.id) ?? [];
      return [claimed + waiting, Math.max(1, tier.limit)];
    }
    if (counted !== "days") return [standing?.total ?? 0, tier.need];
    const [grade = 0] = form.nameOf(tier.id);
    const reached = standing?.tiers.filter(([, waiting, claimed]) => waiting + claimed > 0).length ?? 0;
    // Tier 203 reads days[2]. Where the form tells no days, the tiers that wait or were claimed
    // are counted instead.
    return [standing?.days[grade] ?? reached, tier.days];
  }
}
