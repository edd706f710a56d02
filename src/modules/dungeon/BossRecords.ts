import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { bossDungeonFacts } from "../bossDungeon/facts";
import { mapsOfUnit } from "../bossMaps/allBossMaps";
import { BlendCfg } from "../config/BlendCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { checkAuto } from "./autoChallenge";
import { BOSS_HOME, CLOUD_DREAM, isHere, placeOfBoss } from "./bossPlaces";
import type { BossRow, BossTimes, Switch } from "./messages";

const SECONDS_BEFORE = 1001;
const SECOND = 1000;
const BOSS_HOME_FUNCTION = 42;
const TO_GATHER = 1;
const NONE = -1;

const isAlive = (row: BossRow | null | undefined): boolean => row?.[2][0] === false;

/** What the server has said of bosses, and what the player has chosen for them. */
export class BossRecords {
  private followed: readonly Switch[] = [];
  /** Kinds of bosses that the role goes for by itself, by the type of their monsters. */
  autoFightBoss: readonly Switch[] = [];
  times: readonly BossTimes[] = [];
  /** Bosses that may be visited though nobody has told whether they live. */
  bossData: readonly number[] = [];
  private readonly rows = new Map<number, BossRow>();
  /** One for each dead boss that the player follows, with the moment at which it comes back. */
  private readonly reminders = new Map<number, { readonly revives: number }>();

  get all(): readonly BossRow[] {
    return [...this.rows.values()];
  }

  updateBossInfos(value: readonly BossRow[]): void {
    const liveBefore = this.liveCount();
    const changed = value.filter((row) => {
      const known = this.rows.get(row[0]);
      return known && isAlive(known) !== isAlive(row);
    });
    for (const row of value) {
      const [id, , , , kind] = row;
      if (kind === TO_GATHER && changed.includes(row) && !isAlive(row)) mapsOfUnit(row[0])?.onNpcDie(row);
      this.rows.set(id, row);
      this.remindOf(row);
    }
    bossDungeonFacts.setAutoFindWay(liveBefore);
    GlobalData.dispatcher.event("DUNGEON_BOSS_DEAD_REVIVE", [changed]);
    GlobalData.dispatcher.event("DUNGEON_BOSS_UPDATE");
    // The reminder comes while it still lies there; the role sets out once it stands.
    for (const row of changed) if (isAlive(row) && this.isFollowed(row[0])) checkAuto(row[0]);
  }

  get follows(): readonly Switch[] {
    return this.followed;
  }

  /** Whom the player has begun to follow may lie there already; of others he hears nothing more. */
  set follows(list: readonly Switch[]) {
    this.followed = list;
    for (const row of this.rows.values()) this.remindOf(row);
  }

  updateTimes(list: readonly BossTimes[]): void {
    this.times = list;
    GlobalData.dispatcher.event("DUNGEON_BOSS_TIMES_UPDATE");
  }

  getBossInfoById(id: number): BossRow | null {
    return this.rows.get(id) ?? null;
  }

  bossIsLive(id: number): boolean {
    return isAlive(this.rows.get(id));
  }

  /** Of the places to gather of a kind the first that is there, else the one that comes back first. */
  getCollectInfoByFuncType(mapId: number, funcType: number): BossRow | null {
    const ids = SceneUtil.getNpcIdlistByFuncType(mapId, funcType);
    const places = ids.map((id) => this.rows.get(id)).filter((row) => row !== undefined);
    const soonest = [...places].sort(([, , [, , a]], [, , [, , b]]) => a - b);
    return places.find(isAlive) ?? soonest[0] ?? null;
  }

  /** Whom to hunt: the one that is wanted, or another that lives while it is dead. */
  searchBoss(bossId: number, candidates: readonly number[]): number {
    if (this.bossIsLive(bossId)) return bossId;
    return candidates.find((id) => this.bossIsLive(id)) ?? bossId;
  }

  /** How many of those that the role looks for are alive. */
  liveCount(): number {
    return bossDungeonFacts.searchBossIds.filter((id) => this.bossIsLive(id)).length;
  }

  /** The boss itself while it lives, without an id any living boss of the scene; -1 for none. */
  getLiveBoss(id?: number): number {
    if (id !== undefined) return this.bossIsLive(id) ? id : NONE;
    const sought = bossDungeonFacts.searchBossIds.find((bossId) => this.bossIsLive(bossId));
    return sought ?? this.all.find((row) => isAlive(row) && isHere(row[0]))?.[0] ?? NONE;
  }

  getFollowBossById(bossId: number): Switch | null {
    return this.follows.find(([id]) => id === bossId) ?? null;
  }

  isFollowed(bossId: number): boolean {
    return this.getFollowBossById(bossId)?.[1] ?? false;
  }

  getAutoBossById(bossType: number): Switch | null {
    return this.autoFightBoss.find(([type]) => type === bossType) ?? null;
  }

  getBossTimesBySceneType(sceneType: number): BossTimes | null {
    return this.times.find(([type]) => type === sceneType) ?? null;
  }

  /** No times told, no limit. */
  hasTimes(sceneType: number): boolean {
    return (this.getBossTimesBySceneType(sceneType)?.[2] ?? 1) > 0;
  }

  /** Reminders of one account are nothing to the next. */
  forget(): void {
    for (const reminder of this.reminders.values()) timer.clearOwner(reminder);
    this.reminders.clear();
  }

  // ---- bosses that come back

  private remindOf([id, , [isDead, , revives]]: BossRow): void {
    const known = this.reminders.get(id);
    const isDue = isDead && this.isFollowed(id);
    if (isDue && known?.revives === revives) return;
    if (known) timer.clearOwner(known);
    this.reminders.delete(id);
    if (!isDue) return;
    const reminder = { revives };
    this.reminders.set(id, reminder);
    const before = (BlendCfg.instance.getIntParam(SECONDS_BEFORE)?.[0] ?? 0) * SECOND;
    const wait = revives - GlobalData.serverTime - before;
    if (wait > 0) timer.after(wait, reminder, () => this.reviveTip(id));
    else this.reviveTip(id);
  }

  /** Tells of a followed boss that is about to come back, and sends the role to it if the player wants that. */
  reviveTip(bossId: number): void {
    const sceneType = placeOfBoss(bossId)?.sceneType ?? 0;
    if (sceneType === BOSS_HOME && !FuncOpenModel.instance.getFuncIsOpen(BOSS_HOME_FUNCTION)) return;
    const hasTimes = mapsOfUnit(bossId)?.hasTimes(bossId) ?? this.hasTimes(sceneType);
    if (!hasTimes || sceneType === CLOUD_DREAM) return;
    GlobalData.dispatcher.event("DUNGEON_BOSS_REVIVE_TIP", bossId);
    checkAuto(bossId);
  }
}
