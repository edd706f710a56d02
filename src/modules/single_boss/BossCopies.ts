/*
 * Holds what the server has told of one group of bosses: level, times left and when each revives.
 * A full list and a list of changes come in through two setters, which both update the lookup by
 * level, then the red point, then fire an event. A timer asks for the full list again when the
 * next boss revives.
 */
import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { MessageId } from "../../net/message";
import { SceneCopySingleBossCfg } from "../config/bossTables";
import { monthCardFacts } from "../monthCard/facts";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { BossCopy } from "./messages";

/** Bosses that one meets alone, as the server has told them. */
export abstract class BossCopies {
  /**
   * Null means that no full list has come yet, which setDotDic tells apart from an empty one.
   */
  private list: readonly BossCopy[] | null = null;
  private changed: readonly BossCopy[] = [];
  /**
   * The newest record of each level. Changes are written here and not into list, so take the
   * levels from list and the current numbers from here.
   */
  private readonly byLevel = new Map<number, BossCopy>();

  /** Asks for the whole list. */
  protected abstract get question(): MessageId<null>;
  /** Lit while one of them can be fought. */
  protected abstract get point(): RedPoint;

  get SingleBossCopy(): readonly BossCopy[] {
    return this.list ?? [];
  }

  set SingleBossCopy(list: readonly BossCopy[]) {
    this.list = list;
    this.remember(list);
    const ahead = list.map(([, , revives]) => revives).filter((revives) => revives > GlobalData.serverTime);
    // Math.min of nothing is Infinity, so a timer is set just when some boss is still to revive.
    if (ahead.length > 0) {
      timer.clear(this, this.refreshData);
      // Waits for the earliest one: with revivals 30000 and 90000 ahead of the server's time, it
      // asks again after 30000, and the new list sets the next wait.
      timer.after(Math.min(...ahead) - GlobalData.serverTime, this, this.refreshData);
    }
    this.setDotDic();
    GlobalData.dispatcher.event("GET_SINGLE_BOSS");
  }

  get UpdateSingleBossCopy(): readonly BossCopy[] {
    return this.changed;
  }

  set UpdateSingleBossCopy(list: readonly BossCopy[]) {
    this.changed = list;
    this.remember(list);
    this.setDotDic();
    GlobalData.dispatcher.event("UPDATE_SINGLE_BOSS");
  }

  refreshData(): void {
    Channel.instance.publish(this.question);
  }

  getSingleBossDic(): ReadonlyMap<number, BossCopy> {
    return this.byLevel;
  }

  setDotDic(): void {
    if (!this.list) return;
    const isLit = this.list.some(([level]) => this.isReady(level));
    RedPointCtrl.instance.setRPProperty(this.point, isLit);
  }

  /** Whether the player can fight this one now. */
  isReady(level: number): boolean {
    // A level the server hasn't told of has no times left and so isn't ready.
    const [, timesLeft = 0, revives = 0] = this.byLevel.get(level) ?? [];
    return isBossOpen(level) && timesLeft > 0 && revives < GlobalData.serverTime;
  }

  reset(): void {
    timer.clearOwner(this);
  }

  private remember(list: readonly BossCopy[]): void {
    for (const copy of list) this.byLevel.set(copy[0], copy);
  }
}

/** Whether the player has come far enough for a boss, and has the pass that some ask for. */
export function isBossOpen(level: number): boolean {
  // The table is asked for one less than the boss's level, as SingleBossItem does too; the two
  // must stay in step.
  const row = SceneCopySingleBossCfg.instance.getCfgByLv(level - 1);
  const { eraLevel, level: own } = PlayerModel.instance;
  if (!row || eraLevel < row.era || own < row.needLevel) return false;
  return row.needsMonthPass !== 1 || monthCardFacts.hasPass();
}
