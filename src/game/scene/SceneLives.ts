/*
 * Carries the server's messages about hits, deaths and revivals over to the roles in view. A hit
 * first changes the stored life and is then told to the role as events; deaths and revivals change
 * its properties and publish an event as well. The own role's life is kept twice, in its property
 * bag and in PlayerModel, and both must change together. Messages arrive only after subscribe has
 * run.
 */
import { GlobalData } from "../../base/GlobalData";
import { bossDungeonFacts } from "../../modules/bossDungeon/facts";
import { getSkillPureIdById } from "../../modules/common/itemIds";
import { SkillCfg } from "../../modules/config/SkillCfg";
import { SkillEffectCfg } from "../../modules/config/SkillEffectCfg";
import { jiazuFacts } from "../../modules/jiazu/facts";
import { noticeError } from "../../modules/notice/noticeError";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import type { PropertyBag } from "../entity/PropertyBag";
import type { Role } from "../entity/Role";
import { GameCenter } from "../GameCenter";
import { DEAD, IDLE, REVIVED } from "../roles/status";
import * as messages from "./messages";
import { setStatusAgain } from "./roleEntry";
import { SceneCtrl } from "./SceneCtrl";
import { SceneRoleModel } from "./SceneRoleModel";
import { SceneUtil } from "./SceneUtil";

/**
 * Turns the short skill number of a message into a full id: 12 becomes 120000 for the effect
 * table, and 120001 where a death or the test for a normal skill needs it.
 */
const SKILL = 10_000;
const BATHING_PARTY = 22;
const SHOOTING_GAME = 32;
/** Scenes that do their own counting of life. */
const WITHOUT_LIVES = [BATHING_PARTY, SHOOTING_GAME];
/** Maps on which the role looks for the boss again when it has risen. */
const BOSS_HUNTS = [2121, 2351, 2433, 2372];
const NINE_GATE_WAR = 2422;
const PLAYERS = 2;
const BY_PLAYER = 1;
/**
 * The lowest bit, which no entry of HIT_BITS uses, so the two can be joined: type 3 from the own
 * role gives 128 | 1 = 129.
 */
const FROM_OWN_ROLE = 1;
/** What a hit was, as the bits that the numbers over a role are drawn by. */
const HIT_BITS: Readonly<Record<number, number>> = { 1: 2, 2: 4, 3: 128, 4: 16, 5: 32, 6: 256, 7: 8, 8: 64, 9: 8 };
/** Remedies and blows that missed. */
const NO_HITS = [7, 8, 9];

/** Wounds, deaths and new lives of all who are in view. */
export class SceneLives {
  /** The death of the own role: who it was. */
  myDeadInfo: messages.Dead | null = null;

  subscribe(): void {
    Channel.instance
      .subscribe(messages.lives, this, this.broadcastHp)
      .subscribe(messages.life, this, this.updateHp)
      .subscribe(messages.revived, this, this.reqReviveReply)
      .subscribe(messages.someoneRevived, this, this.broadcastRevive)
      .subscribe(messages.died, this, this.broadcastDead);
  }

  /** Hits of a game that this client plays by itself. */
  broadcastZombieHp([list]: Replied<typeof messages.lives>): void {
    for (const hurt of list) {
      const target = this.takeLife(hurt);
      // Here the skill field is passed on as it is, without the factor SKILL, and the hit always
      // counts as a normal one.
      if (target) tell(target, hurt, hurt[5], true);
    }
  }

  private broadcastHp([list]: Replied<typeof messages.lives>): void {
    if (WITHOUT_LIVES.includes(SceneUtil.currScene)) return;
    for (const hurt of list) this.changeLife(hurt);
  }

  private changeLife(hurt: messages.Hurt): void {
    const [targetId, , lifeAfter, , hitType, skill, sourceId] = hurt;
    const { actorId } = PlayerModel.instance;
    // Has to be read before takeLife, which overwrites "hp". A role out of view counts as [0, 0];
    // with a lifeAfter of zero or more, the comparison further down then returns before anything
    // is divided by zero.
    const [lifeBefore, mostBefore] = GameCenter.instance.getRole(targetId)?.property.get("hp") ?? [0, 0];
    const target = this.takeLife(hurt);
    if (target) {
      const row = skill > 0 ? effectOf(skill, sourceId) : null;
      // Hits between others with such an effect are not shown. Their life has already been changed
      // by then, but nothing below runs for them.
      if (row?.lifeKind === 0 && targetId !== actorId && sourceId !== actorId) return;
      tell(target, hurt, row?.id ?? 0, skill > 0 && SkillCfg.isNormalSkill(skill * SKILL + 1));
    }
    if (NO_HITS.includes(hitType)) return;
    if (targetId === actorId) bossDungeonFacts.setBeAttackId(sourceId);
    else if (sourceId === actorId) bossDungeonFacts.setPlayAttackId(targetId);
    const isBomb = SceneUtil.isBombGame && skill > 0 && skill === getSkillPureIdById(jiazuFacts.bombSkill());
    if (!isBomb || lifeBefore <= lifeAfter) return;
    // The loss in whole percent of the maximum before the hit, rounded down: from 800 to 550 of
    // 900 is 27.7, so 27.
    const share = Math.floor(((lifeBefore - lifeAfter) / mostBefore) * 100);
    GlobalData.dispatcher.event("JIZU_GAME_BOMB_HURT", [[targetId, share, sourceId, lifeAfter <= 0]]);
  }

  /** Answers the role that was hit, if it is in view. */
  private takeLife([targetId, maxLife, lifeAfter, , , , sourceId]: messages.Hurt): Role | undefined {
    const player = PlayerModel.instance;
    // PlayerModel is updated even when the own role is not in view, so its numbers don't depend on
    // the lookup below.
    if (targetId === player.actorId) {
      SceneRoleModel.instance.recordAttackTime(sourceId);
      player.hp = lifeAfter;
      player.maxHp = maxLife;
    }
    if (sourceId === player.actorId) SceneRoleModel.instance.recordHitTime(targetId);
    const target = GameCenter.instance.getRole(targetId);
    target?.property.set("hp", [lifeAfter, maxLife]);
    return target;
  }

  /**
   * This message puts the present life first and the id last, whereas a hit begins with the id and
   * names the maximum before the life.
   */
  private updateHp([lifeNow, maxLife, id]: Replied<typeof messages.life>): void {
    if (SceneUtil.currScene === SHOOTING_GAME) return;
    GameCenter.instance.getRole(id)?.property.set("hp", [lifeNow, maxLife]);
    const player = PlayerModel.instance;
    if (id !== player.actorId) return;
    player.hp = lifeNow;
    player.maxHp = maxLife;
  }

  private broadcastDead(record: messages.Dead): void {
    const [id, killer, killerKind, , occ, , skill] = record;
    const { actorId } = PlayerModel.instance;
    if (id === actorId) this.myDeadInfo = record;
    const role = GameCenter.instance.getRole(id);
    if (role) {
      // Both properties are set before "death" is published, so whoever hears the event already
      // finds the role dead.
      role.property.set("died", true);
      role.property.set("status", DEAD);
      role.publish("death", killerKind, killer, skill > 0 ? skill * SKILL + 1 : 0);
    }
    // Guests hear of the death even if the role is not in view; finished follows only when the own
    // role, as a player, was the killer.
    for (const guest of SceneCtrl.guests) {
      guest.died?.(record);
      if (killer === actorId && killerKind === BY_PLAYER) guest.finished?.(occ);
    }
  }

  private reqReviveReply([code]: Replied<typeof messages.revived>): void {
    // Any code but 0 is a refusal: the player sees the notice and the role stays dead.
    if (code !== 0) {
      noticeError(code);
      return;
    }
    const role = GameCenter.instance.getMyRole();
    if (role) {
      role.property.set("died", false);
      role.publish("reviveReply", code, true);
      role.property.set("status", IDLE);
    }
    if (BOSS_HUNTS.includes(SceneUtil.currSceneId)) bossDungeonFacts.setAutoFindWayFuHuo();
  }

  private broadcastRevive([id]: Replied<typeof messages.someoneRevived>): void {
    const role = GameCenter.instance.getRole(id);
    // For a role out of view nothing happens at all, not even the ROLE_REVIVE event at the end.
    if (!role) return;
    const { property } = role;
    property.set("died", false);
    setStatusAgain(property, REVIVED);
    role.publish("reviveReply", 1);
    const { living } = SceneRoleModel.instance;
    // An entry that is already there is kept, so a player is listed once and with the values first
    // stored.
    if (role.isPlayer() && !living.has(id)) {
      living.set(id, [id, property.get("name") ?? "", property.get("fight") ?? 0]);
    }
    if (role.isMaster() && SceneUtil.currSceneId === NINE_GATE_WAR) PlayerModel.instance.selectTarget(PLAYERS, -1);
    GlobalData.dispatcher.event("ROLE_REVIVE");
  }
}

function effectOf(skill: number, sourceId: number): ReturnType<SkillEffectCfg["getCfgClsByIdSex"]> {
  // The effect depends on the career of whoever struck; if he is not in view, career 1 stands in.
  const career = GameCenter.instance.getRole(sourceId)?.property.get("occ") ?? 1;
  const row = SkillEffectCfg.instance.getCfgClsByIdSex(skill * SKILL, career);
  if (!row) console.error("不存在的技能：", skill * SKILL);
  return row;
}

/** The role hears what has hit it. */
function tell(target: Role, hurt: messages.Hurt, skillId: number, isNormal: boolean): void {
  const [, , , amount, hitType, , sourceId] = hurt;
  const { actorId } = PlayerModel.instance;
  const flags = (HIT_BITS[hitType] ?? 0) | (sourceId === actorId ? FROM_OWN_ROLE : 0);
  // Only blows from others count, so the own role never becomes its own enemy.
  if (target.id === actorId && sourceId !== actorId) rememberEnemy(target.property, sourceId);
  target.publish("hurt", sourceId, skillId, amount, flags);
  target.publish("newhurt", sourceId, skillId, amount, flags, isNormal);
}

function rememberEnemy(property: PropertyBag, enemy: number): void {
  property.set("lastEnemy", enemy);
  const list = property.get("listEnemy") ?? [];
  // Each enemy is listed once, while lastEnemy changes with every hit. The list is replaced by a
  // new array, so one read earlier stays as it was.
  if (!list.includes(enemy)) property.set("listEnemy", [...list, enemy]);
}
