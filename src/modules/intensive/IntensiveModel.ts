import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { IntensiveCfg } from "../config/IntensiveCfg";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { IntensiveInfo } from "./messages";

const STONE = 10120001;

/** How far the parts of the body are strengthened, as the server last told it. */
export class IntensiveModel {
  static get instance(): IntensiveModel {
    return ModulesUtil.getInstance(IntensiveModel);
  }

  partLev: ReadonlyMap<number, number> = new Map();
  levSum = 0;
  /** The masters with whether they can rise; empty before the first info. */
  levState: readonly (readonly [level: number, canRise: boolean])[] = [];
  /** What strengthening adds to the player's power. */
  atkNum = 0;
  /** The least strengthened part first. */
  private order: readonly number[] = [];

  /** The part at a place, from the least strengthened one on. */
  getKeysArr(place: number): number {
    return this.order[place] ?? 0;
  }

  /** How many parts have reached a level. */
  getComProCount(level: number): number {
    return [...this.partLev.values()].filter((reached) => reached >= level).length;
  }

  updateValue([levels, master1, canRise1, master2, canRise2, fight]: IntensiveInfo): void {
    this.partLev = new Map(levels);
    this.order = [...levels].sort(([, a], [, b]) => a - b).map(([part]) => part);
    this.levSum = levels.reduce((sum, [, level]) => sum + level, 0);
    this.levState = [
      [master1, canRise1],
      [master2, canRise2],
    ];
    this.atkNum = fight;
    GlobalData.dispatcher.event("INTENSIVE_UPDATE");
    this.setDotDis();
  }

  setDotDis(): void {
    const worn = [...PlayerModel.instance.equipsDic.keys];
    if (worn.length > 0 && this.levState.length === 0) return;
    const isLit =
      worn.length > 0 && (this.levState.some(([, canRise]) => canRise) || worn.some((part) => this.canPay(part)));
    RedPointCtrl.instance.setRPProperty("intensiveRP", isLit);
  }

  /** Whether the next level of a part can be paid. */
  canPay(part: number): boolean {
    const row = IntensiveCfg.instance.getCfgByPart(part, this.partLev.get(part) ?? 0);
    const [cost] = row?.stones ?? [];
    if (!row || !cost) return false;
    return BagModel.instance.getItemCountById(STONE) >= cost[1] && PlayerModel.instance.copper >= row.copper;
  }
}
