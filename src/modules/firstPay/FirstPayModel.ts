/*
 * Keeps the tiers and the paid sum as the server last sent them and answers what can be claimed.
 * An update replaces the whole list, derives giveState from it, tells listeners and checks the red
 * point half a second later. Questions about a tier go through mathFirstState, so an undefined
 * tier simply counts as not reached.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { ModulesUtil } from "../common/ModulesUtil";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { FirstPayInfo, FirstPayTier } from "./messages";

const FUNCTION = 51;
const RED_POINT_MS = 500;
/** What the first payment buys. */
const FIRST_PRODUCT = 110;
const TIERS = 4;

type Days = readonly [tierId: number, day1: number, day2: number, day3: number];

/** The gifts of the first payment and of those after it, each on three days. */
export class FirstPayModel {
  static get instance(): FirstPayModel {
    return ModulesUtil.getInstance(FirstPayModel);
  }

  /** -1 until it is known, 0 until the first payment, then 1. */
  giveState = -1;
  id = -1;
  private _FirstPayInfo: readonly FirstPayTier[] = [];
  private _money = 0;

  updateInfo([tiers, yuan]: FirstPayInfo): void {
    this._FirstPayInfo = tiers;
    this._money = yuan;
    this.id = FIRST_PRODUCT;
    this.giveState = tiers.some((tier) => this.isReached(tier)) ? 1 : 0;
    // Sent after the fields above are set, because listeners such as the panel read them from
    // here.
    GlobalData.dispatcher.event("FIRST_PAY_UPDATE");
    timer.after(RED_POINT_MS, this, this.checkRedDot);
  }

  getAllMoney(): number {
    return this._money;
  }

  getFirstInfo(): readonly FirstPayTier[] {
    return this._FirstPayInfo;
  }

  mathFirstState(tier: FirstPayTier | undefined): Days {
    const [id = 0, day1 = 0, day2 = 0, day3 = 0] = tier ?? [];
    return [id, day1, day2, day3];
  }

  /**
   * A single day that is ready or claimed is enough; the paid sum is not compared.
   */
  isReached(tier: FirstPayTier | undefined): boolean {
    return this.isCanResive(tier, ClaimState.ready) || this.isCanResive(tier, ClaimState.claimed);
  }

  isCanResive(tier: FirstPayTier | undefined, value: number = ClaimState.ready): boolean {
    // The tier id is cut off first, or the 2 in [2, 0, 0, 0] would pass for a claimed day.
    return this.mathFirstState(tier).slice(1).includes(value);
  }

  isResiveAll(tier: FirstPayTier | undefined): boolean {
    const [, ...days] = this.mathFirstState(tier);
    return days.every((day) => day === ClaimState.claimed);
  }

  /** Nothing is left to get. */
  get isOver(): boolean {
    // The length is checked because every is true for an empty list, which would read as over
    // before the first update.
    return this._FirstPayInfo.length === TIERS && this._FirstPayInfo.every((tier) => this.isResiveAll(tier));
  }

  checkRedDot(): void {
    const waits = this._FirstPayInfo.some((tier) => this.isCanResive(tier));
    RedPointCtrl.instance.setRPProperty("firstPayRP", waits);
  }

  redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(FUNCTION, "firstPayRP");
  }
}
