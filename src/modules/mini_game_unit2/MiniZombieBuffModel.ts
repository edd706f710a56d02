/*
 * Keeps the choices of one run and turns them into effects. An offer is drawn from the pool and
 * held until it is cleared or forced anew; a choice is counted in owned, and sum adds up the
 * choices of a kind for one owner. update uses that sum to heal the player's hero by the time
 * passed, so it has to be called steadily during a run, and clear empties everything for the next.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { GameCenter } from "../../game/GameCenter";
import { ModulesUtil } from "../common/ModulesUtil";
import { PlayerModel } from "../player/PlayerModel";
import { MiniZombieBuffPool } from "./MiniZombieBuffPool";
import { MiniZombieGameModel } from "./MiniZombieGameModel";
import { MiniZombieSkillModel } from "./MiniZombieSkillModel";

export type Buff = RowOf<"mini_zombie_buff">;
export const [STRENGTH, HASTE, SHOTS, LIFE] = [1, 2, 3, 4];
/**
 * As a buff's who this means everybody; other values are compared with the owner's place.
 */
const ALL = -1;

/** What the player has chosen in this run, and what he may choose now. */
export class MiniZombieBuffModel {
  static get instance(): MiniZombieBuffModel {
    return ModulesUtil.getInstance(MiniZombieBuffModel);
  }

  private owned = new Map<number, { readonly buff: Buff; count: number }>();
  private offered: readonly Buff[] = [];
  /**
   * The part of a life point that is earned but not yet given, below 1 between calls.
   */
  private healed = 0;

  /** The same choice until it is cleared, unless a new one is asked for. */
  getBuffPool(force: boolean): readonly Buff[] {
    // An empty draw is not held: the next call draws again.
    if (force || this.offered.length === 0) this.offered = MiniZombieBuffPool.instance.draw((id) => this.countOf(id));
    return this.offered;
  }

  clearBuffPool(): void {
    this.offered = [];
  }

  addBuff(buff: Buff): void {
    // A new entry replaces the old one, so a list taken earlier from getBuffs keeps its counts.
    this.owned.set(buff.id, { buff, count: this.countOf(buff.id) + 1 });
    // Comes before the event, so that listeners find the skills already counted.
    MiniZombieSkillModel.instance.countAnew();
    GlobalData.dispatcher.event("MINI_GAME_ZOMBIE_UPDATE_BUFF");
  }

  getBuffs(): readonly { readonly buff: Buff; readonly count: number }[] {
    return [...this.owned.values()];
  }

  countOf(id: number): number {
    return this.owned.get(id)?.count ?? 0;
  }

  /** What all choices of a kind together give to somebody. */
  sum(kind: number, ownerId: number): number {
    const place = MiniZombieGameModel.instance.placeOf(ownerId);
    let sum = 0;
    for (const { buff, count } of this.owned.values()) {
      if (buff.kind === kind && (buff.who === ALL || buff.who === place)) sum += buff.value * count;
    }
    return sum;
  }

  /** Life comes back little by little. */
  update(): void {
    const perSecond = this.sum(LIFE, PlayerModel.instance.actorId);
    const hero = GameCenter.instance.getMyRole();
    const [life, most] = hero?.property.get("hp") ?? [0, 0];
    // A hero without life is not revived, and one with full life gathers nothing in advance.
    if (!hero || perSecond <= 0 || life <= 0 || life >= most) return;
    // At 5 per second and 16 ms a call this adds 0.08, so the thirteenth call gives the first
    // whole point.
    this.healed += (perSecond * GameCenter.instance.getDeltaTime()) / 1000;
    const whole = Math.floor(this.healed);
    if (whole === 0) return;
    this.healed -= whole;
    hero.property.set("hp", [Math.min(most, life + whole), most]);
    GlobalData.dispatcher.event("MINI_GAME_ZOMBIE_UPDATE_HP");
  }

  clear(): void {
    this.owned.clear();
    this.clearBuffPool();
    this.healed = 0;
  }
}
