import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { GameCenter } from "../../game/GameCenter";
import { SceneRoleModel } from "../../game/scene/SceneRoleModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { bossDungeonFacts } from "./facts";

/** How long a blow counts as a fight. */
const RECENT_MS = 5000;
const SECOND = 1000;

/** Who gets what a boss drops; owner 0 is nobody. */
export type DropOwnerRecord = readonly [bossId: number, ownerId: number, owner: string];

/** How the fight stands in every scene where players meet over bosses. */
export class BossDungeonModel {
  static get instance(): BossDungeonModel {
    return ModulesUtil.getInstance(BossDungeonModel);
  }

  /** The list of rivals is open. */
  isInScene = false;
  /** Where the chosen boss is. */
  selectTargetPos: readonly [column: number, row: number] | null = null;
  private readonly owners = new Map<number, DropOwnerRecord>();
  /** When players have hurt the own role, and the own role them. */
  private readonly attackers = new Map<number, number>();
  private readonly victims = new Map<number, number>();

  // What the search for bosses is about, others ask for and change too.

  get searchBossType(): number {
    return bossDungeonFacts.searchBossType;
  }

  set searchBossType(mapId: number) {
    bossDungeonFacts.searchBossType = mapId;
  }

  get searchBossIds(): readonly number[] {
    return bossDungeonFacts.searchBossIds;
  }

  set searchBossIds(ids: readonly number[]) {
    bossDungeonFacts.searchBossIds = ids;
  }

  get selectLastBoss(): number {
    return bossDungeonFacts.selectLastBoss;
  }

  set selectLastBoss(id: number) {
    bossDungeonFacts.selectLastBoss = id;
  }

  /** The living players in view. */
  get _bossHomeShow(): SceneRoleModel["living"] {
    return SceneRoleModel.instance.living;
  }

  getPlayerInfo(): (readonly [id: number, name: string, fight: number])[] {
    return [...this._bossHomeShow.values()];
  }

  // ---- who owns what they drop

  updateBossDropOwns(records: readonly DropOwnerRecord[]): void {
    for (const record of records) this.owners.set(record[0], record);
    GlobalData.dispatcher.event("BOSS_OWN_UPDATE");
  }

  getOwnByBossId(bossId: number): DropOwnerRecord | null {
    return this.owners.get(bossId) ?? null;
  }

  isSelectBossOwner(roleId: number): boolean {
    return roleId > 0 && this.getOwnByBossId(this.selectLastBoss)?.[1] === roleId;
  }

  // ---- who fights whom

  setBeAttackId(roleId: number): void {
    if (!isPlayer(roleId)) return;
    this.strikes(this.attackers, roleId);
    GlobalData.dispatcher.event("BOSS_ATTACK_UPDATE", [roleId]);
  }

  setPlayAttackId(roleId: number): void {
    if (!isPlayer(roleId)) return;
    this.strikes(this.victims, roleId);
    GlobalData.dispatcher.event("BOSS_ATTACK_UPDATE");
  }

  private strikes(known: Map<number, number>, roleId: number): void {
    if (this.attackers.size + this.victims.size === 0) timer.every(SECOND, this, this.loopHandler);
    known.set(roleId, Date.now());
  }

  playerIsMeAttack(roleId: number): boolean {
    return isRecent(this.victims.get(roleId));
  }

  playerIsAttackMe(roleId: number): boolean {
    return isRecent(this.attackers.get(roleId));
  }

  playerIsMeAttackGuiShu(roleId: number): boolean {
    return this.isSelectBossOwner(roleId) && this.playerIsMeAttack(roleId);
  }

  /** Once a second, while anybody fights: fights that are over are forgotten, and all who show them hear of it. */
  loopHandler(): void {
    let hasEnded = false;
    for (const known of [this.attackers, this.victims]) {
      for (const [id, time] of known) if (!isRecent(time)) hasEnded = known.delete(id);
    }
    if (this.attackers.size + this.victims.size === 0) timer.clear(this, this.loopHandler);
    if (hasEnded) GlobalData.dispatcher.event("BOSS_ATTACK_UPDATE");
  }
}

const isPlayer = (roleId: number): boolean => GameCenter.instance.getRole(roleId)?.isPlayer() ?? false;

const isRecent = (time: number | undefined): boolean => time !== undefined && Date.now() - time < RECENT_MS;
