import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { BossRecords } from "./BossRecords";
import { DamageRanking } from "./DamageRanking";
import type { Inspiration, joinAwards, ownStatistics, SceneState, starsLeft, TimesRow, waveComes } from "./messages";

/** What the server has said of copies: what is left of each today, and how the fight goes in the one that runs. */
export class DungeonModel {
  static get instance(): DungeonModel {
    return ModulesUtil.getInstance(DungeonModel);
  }

  readonly bosses = new BossRecords();
  readonly ranking = new DamageRanking();

  /** By map; null until the server has told them. */
  timesTable: Map<number, TimesRow> | null = null;
  sceneStates: readonly SceneState[] = [];

  // ---- the copy in which the player is

  /** When its fight is over, on the server's clock; 0 while none runs. */
  fightEnd = 0;
  /** The player reads first which gate it is. */
  announcesGate = false;
  broadcastCopyStar: Replied<typeof starsLeft> | null = null;
  broadcastCopyMonsterWare: Replied<typeof waveComes> | null = null;
  inspires: readonly Inspiration[] = [];
  joinAward: Replied<typeof joinAwards>[0] = [];
  /** What the own units have done in the last fight; null before its end. */
  _PlayerAndMoreStatisticsRes: Replied<typeof ownStatistics> | null = null;
  /** The floor is won: the role walks on to where the next one begins. */
  readyMoveToNextFloor = false;

  /** Who fights whom in a copy for two. */
  pvpRoleIds: readonly [own: number, enemy: number] | null = null;

  /** The player has never beaten a boss of the field: the first one waits for him alone. */
  firstBoss = false;
  /** The level of the cloud-dream realm that was asked for last. */
  reqZhuXieMapLevel = 0;
  /** The list of bosses at home closes once, for who comes there with its guide. */
  _vipGuide = false;
  /** The role is inspired by itself in the copies that one plays alone. */
  isSingleInsprie = true;

  /** The end counts from the moment at which it was told: who looks later sees less time. */
  beginCombat(ms: number): void {
    this.fightEnd = GlobalData.serverTime + ms;
    GlobalData.dispatcher.event("DUNGEON_BROADCAST_BEGIN_COMBAT");
  }

  endCombat(): void {
    this.fightEnd = 0;
    GlobalData.dispatcher.event("DUNGEON_BROADCAST_BEGIN_COMBAT");
  }

  setPvpRoleId(myId: number, enemyId: number): void {
    this.pvpRoleIds = [myId, enemyId];
  }

  getCopySceneStateByType(type: number): SceneState | null {
    return this.sceneStates.find(([known]) => known === type) ?? null;
  }

  gateAnnounced(): void {
    if (!this.announcesGate) return;
    this.announcesGate = false;
    GlobalData.dispatcher.event("DUNGEON_GATE_ANNOUNCED");
  }

  /** Nothing of the last copy stays. */
  leaveCopy(): void {
    this.announcesGate = false;
    this.fightEnd = 0;
    this.broadcastCopyStar = this.broadcastCopyMonsterWare = null;
    this.inspires = this.joinAward = [];
    this.readyMoveToNextFloor = false;
    this.ranking.ranksNew = [];
    this.ranking.lastHit = 0;
  }

  reset(): void {
    this.bosses.forget();
  }
}
