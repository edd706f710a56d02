import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { numToUpperCase } from "../common/numbers";
import { BornCfg } from "../config/BornCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { CLAIMED, DONE, type EraInfo, type EraNode } from "./messages";

const RISEN = 384;

/** The level of rebirth and the tasks that lead to the next one. */
export class BornModel {
  static get instance(): BornModel {
    return ModulesUtil.getInstance(BornModel);
  }

  private level: number | null = null;
  private readonly nodes = new Map<number, EraNode>();

  /** 0 before the server has told it. */
  get lv(): number {
    return this.level ?? 0;
  }

  /** The stage alone. */
  get smallLV(): number {
    return Math.floor(this.lv / 100);
  }

  /** The tasks in the server's order. */
  get ids(): readonly number[] {
    return [...this.nodes.keys()];
  }

  getEraNode(id: number): EraNode | null {
    return this.nodes.get(id) ?? null;
  }

  formatLv(level: number): [stage: number, step: number] {
    return [Math.floor(level / 100), level % 100];
  }

  updateInfo([level, nodes]: EraInfo): void {
    const hasRisen = this.level !== null && level > this.level;
    this.level = level;
    this.nodes.clear();
    for (const node of nodes) this.nodes.set(node[0], node);
    // Whoever hears of the level finds its tasks. The bag follows it too.
    if (PlayerModel.instance.bornLev !== level) PlayerModel.instance.bornLev = level;
    if (hasRisen) openIfBuilt(RISEN);
    GlobalData.dispatcher.event("BORN_UPDATE");
    this.checkRP();
  }

  /** Lit while there is something to claim, to advance to, or a pill to take. */
  checkRP(): void {
    RedPointCtrl.instance.setRPProperty("bornRP", this.canGoOn());
  }

  private canGoOn(): boolean {
    const cfg = BornCfg.instance;
    if (cfg.getNextLv(this.lv) === null) return false;
    const states = [...this.nodes.values()].map(([, state]) => state);
    if (states.includes(DONE)) return true;
    const [pill] = cfg.getCfgByLv(this.lv)?.pill ?? [];
    if (!pill) return false;
    const isReady = states.length > 0 && states.every((state) => state === CLAIMED);
    return isReady || BagModel.instance.getItemCountById(pill[0]) > 0;
  }
}

/** How a level is written: "三转二阶". */
export function rebirthText(level: number, step = "阶"): string {
  const [stage, steps] = BornModel.instance.formatLv(level);
  return `${numToUpperCase(stage)}转${steps > 0 ? `${numToUpperCase(steps)}${step}` : ""}`;
}
