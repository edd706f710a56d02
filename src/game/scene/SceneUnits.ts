/*
 * Turns the server's scene messages into changes of roles. Handlers for arrivals make a role, fill
 * its property bag and then call enterRole, while later messages find the role by its id and set
 * properties or publish to it. Departures clear a role out of GameCenter, its damage data and
 * SceneRoleModel. SceneRoleModel also holds each player's weight factor, which has to be known
 * before his partners and pets arrive, or they are not made. The rest of the game hears of changes
 * through events on GlobalData.dispatcher.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { DataCfg } from "../../modules/config/DataCfg";
import { MonsterCfg } from "../../modules/config/MonsterCfg";
import { MonsterResCfg } from "../../modules/config/MonsterResCfg";
import { NpcCfg } from "../../modules/config/NpcCfg";
import { SceneCfg } from "../../modules/config/SceneCfg";
import { SkillCfg } from "../../modules/config/SkillCfg";
import { GMModel } from "../../modules/gm/GMModel";
import { zombieFacts } from "../../modules/mini_game_unit2/facts";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { SoundCtrl } from "../../modules/sound/SoundCtrl";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import type { PropertyBag } from "../entity/PropertyBag";
import { MASTER, MONSTER, NPC, PARTNER, PET, PLAYER } from "../entity/Role";
import { GameCenter } from "../GameCenter";
import { cellOf } from "../map/cells";
import { enterRole } from "../roles/enterRole";
import { ShowCheckComponent } from "../roles/ShowCheckComponent";
import { ATTACK_STATUS, DEAD, IDLE, MOVE, NO_STATUS, SHOW_STATUS } from "../roles/status";
import * as messages from "./messages";
import { addAll, anyAngle, makeRole, setFollower, setStatusAgain } from "./roleEntry";
import { attackLastBoss, SceneCtrl } from "./SceneCtrl";
import { SceneLives } from "./SceneLives";
import { SceneModel } from "./SceneModel";
import { SceneRoleModel } from "./SceneRoleModel";
import { SceneUtil } from "./SceneUtil";

const SKILL = 10_000;
const SKILL_GONE = 11033;
const SKILL_DEAD = 11034;
const SHOOTING_GAME = 32;
const PLAYERS = 2;
/** Where the role turns back to the boss when its player has got away. */
const BOSS_SCENES = [12, 44, 31];
/** A bit of "actorState": the player sees less than the server. */
const BLINDED = 1024;

const { SHOWN } = messages;
/**
 * A missing, null or zero entry becomes an empty text, so a 0 in the place of a name does not turn
 * into "0".
 */
const textOf = (show: messages.ShowRecord, place: number): string => `${show[place] || ""}`;
/**
 * Numeric text counts as its number, "12" as 12. A missing entry, or text that is no number, gives
 * 0 and never NaN.
 */
const numberOf = (show: messages.ShowRecord, place: number): number => Number(show[place]) || 0;

/** Everything that comes, moves, fights and goes in a scene, as the server tells it. */
export class SceneUnits {
  readonly lives = new SceneLives();

  subscribe(): void {
    this.lives.subscribe();
    Channel.instance
      .subscribe(messages.enterView, this, this.broadcastEnterScreen)
      .subscribe(messages.humansShown, this, this.onHumanShowReply)
      .subscribe(messages.leaveView, this, this.broadcastLeaveScreen)
      .subscribe(messages.moved, this, this.broadcastMove)
      .subscribe(messages.readiesSkill, this, this.broadcastReadySkill)
      .subscribe(messages.cast, this, this.broadcastPlaySkill)
      .subscribe(messages.castAnswered, this, this.playSkillReply)
      .subscribe(messages.looksChanged, this, this.broadcastActorShow)
      .subscribe(messages.transmitted, this, this.transmitPos)
      .subscribe(messages.worldPos, this, this.broadcastActorWorldPos)
      .subscribe(messages.bossPlaces, this, this.updateBossBirthPos)
      .subscribe(messages.pkMode, this, this.updatePKMode)
      .subscribe(messages.actorState, this, this.updateActorState)
      .subscribe(messages.dropped, this, this.updateDropItem)
      .subscribe(messages.npcsChanged, this, this.updateNpc)
      .subscribe(messages.monstersChanged, this, this.updateMonster)
      .subscribe(messages.factorsChanged, this, this.onBroadcastWeightingFactor);
  }

  // ---- coming

  broadcastEnterScreen(record: messages.Sparse<messages.EnterView>): void {
    const [, monsters, players, npcs, partners, pets] = record;
    if (SceneCtrl.instance.playsFirst) return;
    // Nothing is kept for later: units told before the scene is loaded are dropped with the
    // message.
    if (!GameCenter.isLoadScene) {
      console.error("broadcastEnterScreen 异常，客户端未加载场景 ", record);
      return;
    }
    addAll(monsters, (monster) => this.addMonster(monster));
    // Has to come before the partners and pets below, because addFollower looks up the owner's
    // factor and makes nothing without it.
    if (players?.length) SceneRoleModel.instance.addUnitWeightingFactor(players);
    addAll(npcs, (npc) => this.addNpc(npc));
    addAll(partners, (partner) => this.addFollower(partner, "partner"));
    addAll(pets, (pet) => this.addFollower(pet, "pet"));
    SceneModel.instance.enterSceneHandler(monsters ?? []);
    GlobalData.dispatcher.event("SCENE_ADD_MONSTERS");
  }

  /**
   * An unknown kind throws instead of returning. Entries go through addAll one by one, and the
   * monsters behind a bad one are still added.
   */
  private addMonster(entry: messages.Monster): void {
    const [id, told, speed, life, maxLife, cell, target, angle, level, , owner] = entry;
    const { testMonsterID, testMonsterDir } = GMModel.instance;
    const monsterId = testMonsterID > 0 ? testMonsterID : told;
    const row = MonsterResCfg.instance.getCfgById(monsterId);
    if (!row) throw new Error(`怪物类型${monsterId}不存在！`);
    const role = makeRole(id, MONSTER, entry);
    if (!role) return;
    const { property } = role;
    property.set("occ", monsterId);
    property.set("name", row.name);
    property.set("hp", [life, maxLife]);
    property.set("speed", speed);
    property.set("exterior", [row.model, 0, 0, 0, 0, 0]);
    property.set("pos", cellOf(cell));
    property.set("desPos", cellOf(target));
    // A told angle of 0 counts as none and is replaced by anyAngle(), while 90 stays 90. A test
    // direction above 0 overrides both.
    property.set("direction", testMonsterDir > 0 ? testMonsterDir : angle || anyAngle());
    // Holds the place until enterRole has run. The status that counts is set below, after
    // showType, so that showType is already there when SHOW_STATUS is handled.
    property.set("status", NO_STATUS);
    property.set("level", level);
    property.set("own", owner);
    property.set("bossType", row.kind);
    enterRole(id);
    if (row.hasEntryShow !== 0) property.set("showType", 1);
    property.set("status", row.hasEntryShow !== 0 ? SHOW_STATUS : IDLE);
    if (row.kind > 0) GlobalData.dispatcher.event("SCENE_ADD_BOSS", row.kind);
  }

  private addNpc(entry: messages.Npc): void {
    const [id, npcId, , end, cell, owner] = entry;
    const row = NpcCfg.instance.getCfgById(npcId);
    // A known NPC with a model of 0 or less gets no role and no error. An unknown one is not
    // stopped by this line.
    if (row && row.model <= 0) return;
    const role = makeRole(id, NPC, entry);
    if (!role) return;
    role.property.set("occ", npcId);
    role.property.set("pos", cellOf(cell));
    role.property.set("liveTime", end);
    role.property.set("own", owner);
    enterRole(id);
  }

  /**
   * Makes a partner or a pet, which differ in their table, role type and field of the owner's
   * factor. With the record [8, 1, 2, 0, 0] the pet of player 8 is made and his partners are not.
   * A value of 1 still makes the role, since hiding is a matter for later checks.
   */
  private addFollower(entry: messages.Follower, kind: "partner" | "pet"): void {
    const [id, occ, , , , , , , , owner] = entry;
    const row = kind === "pet" ? DataCfg.getCfgById("pet", occ) : DataCfg.getCfgById("partner", occ);
    const title = kind === "pet" ? "宠物" : "伙伴";
    if (!row) throw new Error(`${title}类型${occ}不存在！`);
    const roles = SceneRoleModel.instance;
    const factor = roles.getUnitEntityWeightFactor(owner);
    if (!factor) {
      console.error(`${title}缺少玩家权重信息`, id, owner);
      return;
    }
    if (!(kind === "pet" ? factor.isPetCreate() : factor.isPartnerCreate())) return;
    const role = makeRole(id, kind === "pet" ? PET : PARTNER, entry);
    if (!role) return;
    const { property } = role;
    property.set("name", row.name);
    property.set("exterior", [Number(row.res), 0, 0, 0, 0, 0]);
    property.set("groupType", row.groupType);
    setFollower(property, entry);
    // Kept under the owner so that a later change of his factor reaches this role through
    // getFollowers. A second pet replaces the first there, whereas partners add up.
    if (kind === "pet") roles.addPlayerPet(owner, id);
    else roles.addPlayerPartners(owner, id);
    enterRole(id);
    // This is the pet's type, not the id of its role.
    if (kind === "pet" && owner === PlayerModel.instance.actorId) PlayerModel.instance.battlePetID = occ;
  }

  private onHumanShowReply(record: Replied<typeof messages.humansShown>): void {
    if (SceneCtrl.instance.playsFirst) return;
    const isZombieGame = SceneUtil.currScene === SHOOTING_GAME && zombieFacts.belongMap(SceneUtil.currSceneId);
    const shown: messages.Sparse<typeof record> = isZombieGame ? zombieFacts.convertHumanShowReply(record) : record;
    const [, partners, pets] = shown;
    const humans = shown[0] ?? [];
    // Uses map because some() would stop at the first living player and leave the rest unmade. The
    // event below then goes out once, however many have come.
    const lives = humans.map((human) => this.addHuman(human));
    if (lives.includes(true)) GlobalData.dispatcher.event("BOSS_SHOW_PLAYER_INFO");
    SceneModel.instance.addHumans(humans);
    GlobalData.dispatcher.event("SCENE_ADD_HUMANS");
    addAll(partners, (partner) => this.addFollower(partner, "partner"));
    addAll(pets, (pet) => this.addFollower(pet, "pet"));
  }

  /** Tells whether a living player has come. */
  private addHuman(human: messages.Human): boolean {
    const [speed, life, maxLife, cell, target, show, angle, dead, source] = human;
    const [id, career] = show;
    const type = id === PlayerModel.instance.actorId ? MASTER : PLAYER;
    const role = makeRole(id, type, human);
    if (!role) return false;
    const { property } = role;
    property.set("occ", DeviceInfoManager.isSn_shenhe() ? 1 : career);
    property.set("sourObjId", source);
    property.set("hp", [life, maxLife]);
    property.set("speed", speed);
    property.set("pos", cellOf(cell));
    property.set("desPos", cellOf(target));
    property.set("direction", angle);
    property.set("moveType", numberOf(show, SHOWN.sprints) ? 2 : 0);
    setLooks(property, show);
    setIdentity(property, show);
    // Cell and target are separate arrays, so their coordinates are compared. Comparing the arrays
    // themselves would find even [20, 20] and [20, 20] different.
    const walks = cell[0] !== target[0] || cell[1] !== target[1];
    // Death outranks movement, and only other players start out walking. The own role begins idle
    // even if its target differs from its cell.
    property.set("status", dead ? DEAD : type === PLAYER && walks ? MOVE : IDLE);
    // A dead player is not entered among the living here, and broadcastLeaveScreen reports a
    // player's leaving only for ids it finds there.
    if (dead) property.set("died", true);
    else SceneRoleModel.instance.living.set(id, [id, textOf(show, SHOWN.name), numberOf(show, SHOWN.fight)]);
    enterRole(id);
    return !dead;
  }

  /**
   * Stores the new factors first, because the checks that follow have to go by them. Followers are
   * checked along with their owner, as his record rules them too. An id without a role or without
   * the component is passed over.
   */
  private onBroadcastWeightingFactor([list]: Replied<typeof messages.factorsChanged>): void {
    SceneRoleModel.instance.addUnitWeightingFactor(list);
    for (const [playerId] of list) {
      for (const id of [playerId, ...SceneRoleModel.instance.getFollowers(playerId)]) {
        GameCenter.instance.getRole(id)?.getComponent(ShowCheckComponent)?.check();
      }
    }
  }

  // ---- going

  broadcastLeaveScreen(record: readonly [ids: readonly number[]]): void {
    const center = GameCenter.instance;
    const own = center.getMyRole();
    // The selected target is read once, before the loop, so each id is compared with the one that
    // was chosen when the message came.
    const { actorId, selectTargetType, selectTargetId } = PlayerModel.instance;
    const isInGroup = SceneCfg.instance.belongGroup(SceneUtil.currSceneId) > 0;
    let hasPlayerLeft = false;
    for (const id of record[0]) {
      // In a scene that belongs to a group the own role outlives this message; elsewhere it is
      // removed like the others.
      if (id === actorId && isInGroup) continue;
      if (own?.property.get("lastEnemy") === id) own.property.set("lastEnemy", 0);
      // The list is replaced by a filtered copy and not changed in place: [7, 9] becomes [9] when
      // 7 leaves.
      const enemies = own?.property.get("listEnemy");
      if (own && enemies?.includes(id))
        own.property.set(
          "listEnemy",
          enemies.filter((enemy) => enemy !== id),
        );
      SceneRoleModel.instance.removeUnit(id);
      GameCenter.instance.damage.clearRoleData(id);
      // Map.delete tells whether the id was there, so this line both removes a living player and
      // picks him out. Monsters, NPCs and followers are not put there by their add methods and go
      // no further.
      if (!SceneRoleModel.instance.living.delete(id)) continue;
      hasPlayerLeft = true;
      if (selectTargetType === PLAYERS && selectTargetId === id) findTargetAgain();
    }
    if (hasPlayerLeft) GlobalData.dispatcher.event("BOSS_SHOW_PLAYER_INFO");
    SceneModel.instance.leaveSceneHandler(record);
    GlobalData.dispatcher.event("SCENE_REMOVE_UNITS", [record[0]]);
  }

  // ---- moving

  private broadcastMove([id, speed, cell, target, sprints, rides, stops]: Replied<typeof messages.moved>): void {
    const role = GameCenter.instance.getRole(id);
    // The own role takes its speed from here, but no position, target or status.
    role?.property.set("speed", speed);
    if (!role || role.isMaster()) return;
    const { property } = role;
    property.set("pos", cellOf(cell));
    property.set("desPos", cellOf(target));
    // Stopping outranks sprinting: with both set the type is 4, with sprinting alone 2, otherwise
    // 0.
    property.set("moveType", stops ? 4 : sprints ? 2 : 0);
    property.set("isRide", rides === 1);
    // Comes last, so that the new cell, target and way of moving are in place when the status is
    // handled.
    setStatusAgain(property, MOVE);
  }

  private transmitPos([id, [x, y]]: Replied<typeof messages.transmitted>): void {
    GameCenter.instance.getRole(id)?.publish("transmit", x, y);
  }

  private broadcastActorWorldPos([id, cell]: Replied<typeof messages.worldPos>): void {
    SceneRoleModel.instance.playerCells.set(id, cellOf(cell));
  }

  private updateBossBirthPos([places]: Replied<typeof messages.bossPlaces>): void {
    // There is one cell for each kind: if a kind is listed twice, the later place stays.
    for (const [monsterId, cell] of places) SceneRoleModel.instance.bossCells.set(monsterId, cellOf(cell));
  }

  // ---- fighting

  private broadcastReadySkill([id, skill, warmUp]: Replied<typeof messages.readiesSkill>): void {
    GameCenter.instance.getRole(id)?.publish("readySkill", skill, warmUp);
  }

  /**
   * An own cast sets the cooldowns, and raises the avatar's skill event if it is passive.
   * Another's cast puts target and skill into "battle" first and sets ATTACK_STATUS after it, so
   * that the attack finds both. The dispatcher's event and the sound follow either way.
   */
  private broadcastPlaySkill(record: messages.Cast): void {
    const [caster, skill, target, byPet, cd, publicCd, publicCd2, fullSkill] = record;
    const player = PlayerModel.instance;
    let career = player.occ;
    if (caster === player.actorId) {
      if (SkillCfg.isPassiveSkill(fullSkill)) GameCenter.instance.getMyRoleAvatar()?.event("skill", skill);
      // The id is multiplied before it is handed on: skill 9001 goes in as 90010000.
      player.setSkillCD(skill * SKILL, cd);
      player.setPublicCD(publicCd, publicCd2);
    } else {
      const role = GameCenter.instance.getRole(caster);
      // For a pet's cast this is the pet's own bag, reached through the caster. Without a pet
      // context it falls back to the caster's.
      const property = (byPet && role?.property.get("petContext")?.property) || role?.property;
      property?.set("battle", [target, skill]);
      if (property) setStatusAgain(property, ATTACK_STATUS);
      // If the caster has no role, the own player's occ stays, so the sound still has one to go
      // by.
      career = property?.get("occ") ?? career;
    }
    GlobalData.dispatcher.event("BROAD_CAST_PLAY_SKILL", [record]);
    SoundCtrl.instance.playSkillSound(skill, career);
  }

  /** The target that the server no longer sees goes here too. */
  private playSkillReply([code, skill]: Replied<typeof messages.castAnswered>): void {
    if (code === 0 || code === SKILL_DEAD) return;
    if (code !== SKILL_GONE) {
      console.warn("技能id", skill, "refused:", code);
      return;
    }
    const center = GameCenter.instance;
    const { selectTargetId } = PlayerModel.instance;
    const state = center.getMyRole()?.property.get("actorState") ?? 0;
    // A state with the bit 1024 keeps the target: 1025 & 1024 gives 1024, while 3 & 1024 gives 0.
    // Without the bit the target goes the same way as in a message from the server, so its enemy
    // marks are cleared too.
    if ((state & BLINDED) === 0 && center.getRole(selectTargetId)) this.broadcastLeaveScreen([[selectTargetId]]);
  }

  private updateActorState([id, bits]: Replied<typeof messages.actorState>): void {
    GameCenter.instance.getRole(id)?.property.set("actorState", bits);
  }

  private updatePKMode([mode]: Replied<typeof messages.pkMode>): void {
    PlayerModel.instance.pkMode = mode;
  }

  // ---- looks, NPCs, drops

  private broadcastActorShow([show]: Replied<typeof messages.looksChanged>): void {
    const role = GameCenter.instance.getRole(show[0]);
    if (role) setLooks(role.property, show);
    // Stands outside the check for a role, so the end time is stored even while the own role is
    // missing.
    if (show[0] === PlayerModel.instance.actorId) {
      PlayerModel.instance.setTonglingEndtime(numberOf(show, SHOWN.psychicEndTime));
    }
  }

  updateDropItem([[x, y], items, dropper]: Replied<typeof messages.dropped>): void {
    // A missing list ends the matter, while an empty one goes on and is published.
    if (!items) return;
    // A dropper that has already left counts as 0, which rules out the coffin.
    const occ = GameCenter.instance.getRole(dropper)?.property.get("occ") ?? 0;
    if (occ > 0 && items.length > 0 && MonsterCfg.instance.checkMonsterShowCoffin(occ)) {
      // Replaces what was held before. Neither the world nor the guests hear of these items here.
      heldDrops.items = items;
      return;
    }
    GameCenter.instance.world.publish("updateDropItems", x, y, items);
    for (const guest of SceneCtrl.guests) guest.dropped?.(items);
  }

  /**
   * Changes NPCs that have a role and makes none. The event goes out once at the end, even if no
   * entry matched.
   */
  private updateNpc([list]: Replied<typeof messages.npcsChanged>): void {
    for (const [id, npcId, , end, cell, owner] of list) {
      const role = GameCenter.instance.getRole(id);
      if (!role) continue;
      role.property.set("occ", npcId);
      role.property.set("pos", cellOf(cell));
      role.property.set("liveTime", end);
      role.property.set("own", owner);
      role.publish("setCoordinate", ...cell);
    }
    GlobalData.dispatcher.event("BOSS_OWNER_CHANGE");
  }

  private updateMonster([list]: Replied<typeof messages.monstersChanged>): void {
    // Life, level and owner are taken over; speed, cells and angle in the entry are skipped.
    for (const [id, , , lifeNow, maxLife, , , , level, , owner] of list) {
      const property = GameCenter.instance.getRole(id)?.property;
      property?.set("hp", [lifeNow, maxLife]);
      property?.set("level", level);
      property?.set("own", owner);
    }
    GlobalData.dispatcher.event("BOSS_OWNER_CHANGE");
  }
}

/** Drops that lie in a coffin until the copy opens it. */
export const heldDrops: { items: readonly (readonly [id: number, count: number])[] } = { items: [] };

/** The player whom the own role was after has gone. */
function findTargetAgain(): void {
  // The way back to the boss depends on the scene's type, but the guests are told in any scene.
  if (BOSS_SCENES.includes(SceneUtil.currScene)) attackLastBoss();
  for (const guest of SceneCtrl.guests) guest.targetLeft?.();
}

/**
 * Overwrites the whole look: a field that the record lacks becomes 0 or an empty text and does not
 * keep its old value. A later change therefore needs as full a record as an arrival.
 */
function setLooks(property: PropertyBag, show: messages.ShowRecord): void {
  const { clothes, weapon, wing, mount, tattoo, aura } = SHOWN;
  // The order counts: these are the same six places that addMonster and addFollower fill, where
  // the model stands first and the rest are 0.
  property.set(
    "exterior",
    [clothes, weapon, wing, mount, tattoo, aura].map((place) => numberOf(show, place)),
  );
  property.set("pet", [numberOf(show, SHOWN.pet), numberOf(show, SHOWN.skyEye)]);
  property.set("desgnation", numberOf(show, SHOWN.title));
  property.set("factionName", textOf(show, SHOWN.factionName));
  property.set("factionId", numberOf(show, SHOWN.factionId));
  property.set("familyKeyId", textOf(show, SHOWN.familyKeyId));
  property.set("familyName", textOf(show, SHOWN.familyName));
  property.set("rise", numberOf(show, SHOWN.rise));
  property.set("coupleName", textOf(show, SHOWN.coupleName));
  property.set("psychicId", numberOf(show, SHOWN.psychicId));
  property.set("organizationId", numberOf(show, SHOWN.camp));
}

/**
 * Sets what addHuman fills in on arrival and broadcastActorShow leaves alone.
 */
function setIdentity(property: PropertyBag, show: messages.ShowRecord): void {
  property.set("name", textOf(show, SHOWN.name));
  property.set("pgId", numberOf(show, SHOWN.pgId));
  property.set("fight", numberOf(show, SHOWN.fight));
  property.set("headIcon", numberOf(show, SHOWN.headIcon));
  property.set("headShot", numberOf(show, SHOWN.headShot));
  property.set("psychicEndTime", numberOf(show, SHOWN.psychicEndTime));
  property.set("crossId", numberOf(show, SHOWN.crossId));
}
