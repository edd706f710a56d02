import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { XiLianInfo, XiLianSlot } from "./messages";
import { countLocks, countOpen, eraOf, HIGH_GRADE, REFINING_STONE, stonesFor } from "./rules";

const CLOSED: readonly XiLianSlot[] = [null, null, null, null, null];

/** The refined attributes of the player's equipment, as the server last told them. */
export class XiLianModel {
  static get instance(): XiLianModel {
    return ModulesUtil.getInstance(XiLianModel);
  }

  /** A roll is on its way: what it brings is shown with an effect. */
  playXilianEff = false;
  private info: XiLianInfo | null = null;
  private parts: ReadonlyMap<number, readonly XiLianSlot[]> = new Map();

  get xiLianInfo(): XiLianInfo | null {
    return this.info;
  }

  set xiLianInfo(info: XiLianInfo | null) {
    this.take(info, new Map(info?.[3]));
  }

  updateXiLian(change: XiLianInfo): void {
    this.take(change, new Map([...this.parts, ...change[3]]));
  }

  slotsOf(part: number): readonly XiLianSlot[] {
    return this.parts.get(part) ?? CLOSED;
  }

  /** The first slot of a part costs nothing. */
  hasFreeOpening(part: number): boolean {
    return countOpen(this.slotsOf(part)) === 0;
  }

  /** A roll would take a good attribute away. */
  risksHighGrade(part: number): boolean {
    return this.slotsOf(part).some((slot) => slot && slot[2] >= HIGH_GRADE && !slot[3]);
  }

  /** The master and whether it can rise. */
  get rise(): readonly [level: number, canRise: boolean] {
    return [this.info?.[1] ?? 0, this.info?.[2] ?? false];
  }

  /** What refining adds to the player's power. */
  get fight(): number {
    return this.info?.[4] ?? 0;
  }

  get gradeSum(): number {
    return [...this.parts.values()].flat().reduce((sum, slot) => sum + (slot?.[2] ?? 0), 0);
  }

  isOpen(part: number): boolean {
    return PlayerModel.instance.bornLev >= eraOf(part);
  }

  /** There is something to do for a part: its first slot is free, or it has never been rolled and can be now. */
  hasTask(part: number): boolean {
    if (!this.info || !this.isOpen(part)) return false;
    const slots = this.slotsOf(part);
    const isNew = slots.some((slot) => slot?.[0] === 0);
    const canRoll =
      this.info[0] > 0 || BagModel.instance.getItemCountById(REFINING_STONE) >= stonesFor(countLocks(slots));
    return this.hasFreeOpening(part) || (isNew && canRoll);
  }

  checkRP(): void {
    const isLit = this.rise[1] || PlayerModel.instance.equipsDic.keys.some((part) => this.hasTask(part));
    RedPointCtrl.instance.setRPProperty("xiLianMaster", isLit);
  }

  private take(info: XiLianInfo | null, parts: ReadonlyMap<number, readonly XiLianSlot[]>): void {
    this.info = info;
    this.parts = parts;
    this.checkRP();
    GlobalData.dispatcher.event("XI_LIAN_INFO_UPDATE");
  }
}
