import type { Cell } from "../../src/game/map/cells";
import * as messages from "../../src/game/scene/messages";
import { MonsterCfg } from "../../src/modules/config/MonsterCfg";
import { MonsterResCfg } from "../../src/modules/config/MonsterResCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { growth } from "../features/player";
import { earn } from "../features/purse";
import { skillsOf, tellSkills } from "../features/skills";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { Beast } from "./Beast";
import type { Fighter } from "./Fighter";
import type { Grid } from "./Grid";
import { gridOf } from "./maps";
import { showRecord } from "./showRecord";
import type { Unit } from "./Unit";

const TICK_MS = 100;
const LIE_MS = 2500;
const NOTICES = 600;
const GIVES_UP = 1000;
const BITE_MS = 2000;
const CAST_MS = 400;
const GRACE_MS = 200;
const PLAYER_REACH = 250;
const TOLERANCE = 200;
const RECOVER_AFTER_MS = 1500;
const RECOVERS = 0.05;
const CRITICAL_CHANCE = 0.1;

const NORMAL_ATTACK = 9001;
const BITE = 9101;
const ROAR = 9102;
const WARNING_MS = 1200;
const GONE = 11033;
const DEAD = 11034;
const REFUSED = 11035;
const BY_PLAYER = 1;
const BY_MONSTER = 2;
const PLAIN = 0;
const CRITICAL = 1;
const KILL = 13;
const EXPERIENCE = 90430001;
const COPPER = 90330001;

type At = readonly [number, number];
const at = ({ x, y }: Cell): At => [x, y];

/** What else happens in a room; features add themselves. */
export interface RoomGuest {
  entered?(room: Room, fighter: Fighter): void;
  left?(room: Room, fighter: Fighter): void;
  killed?(room: Room, beast: Beast, killer: Fighter): void;
  /** Called ten times a second while somebody is there. */
  tick?(room: Room): void;
}

/** Bound ingots for a new life on the spot. */
export const REVIVE_PRICE = 20;

/** One map with everybody on it. */
export class Room {
  static readonly guests: RoomGuest[] = [];
  readonly fighters = new Map<number, Fighter>();
  readonly beasts = new Map<number, Beast>();
  readonly npcs: Map<number, messages.Npc>;
  private stop: (() => void) | null = null;
  private lastRecovery = 0;

  constructor(
    readonly sceneId: number,
    readonly grid: Grid = gridOf(sceneId),
    /** Floor, layer, difficulty or line of the map. */
    readonly level = 1,
  ) {
    this.npcs = new Map(this.standing().map((npc) => [npc[0], npc]));
  }

  // ---- coming and going

  /** The client has loaded the map: now it can take in who is there. */
  enter(fighter: Fighter): void {
    const known = this.fighters.has(fighter.id);
    this.fighters.set(fighter.id, fighter);
    this.stop ??= clock.every(TICK_MS, () => this.tick());
    const all = [...this.fighters.values()];
    const { player } = fighter;
    const monsters = [...this.beasts.values()].filter(({ isDead }) => !isDead).map(({ record }) => record);
    const factors = all.map(({ id }) => [id, 1, 0, 0, 0] as const);
    player.send(messages.enterView, [0, monsters, factors, [...this.npcs.values()], [], []]);
    player.send(messages.humansShown, [
      all.filter((other) => other !== fighter || !fighter.isShown).map(humanOf),
      [],
      [],
    ]);
    if (known) return;
    this.tellOthers(fighter, messages.enterView, [0, [], [[fighter.id, 1, 0, 0, 0]], [], [], []]);
    this.tellOthers(fighter, messages.humansShown, [[humanOf(fighter)], [], []]);
    for (const guest of Room.guests) guest.entered?.(this, fighter);
  }

  leave(fighter: Fighter): void {
    if (!this.fighters.delete(fighter.id)) return;
    for (const beast of this.beasts.values()) if (beast.prey === fighter) beast.prey = null;
    this.tell(messages.leaveView, [[fighter.id]]);
    for (const guest of Room.guests) guest.left?.(this, fighter);
    if (this.fighters.size > 0) return;
    this.stop?.();
    this.stop = null;
    this.beasts.clear();
  }

  /** Takes everybody else out of the view of a player who walks on to the next map. */
  hideFrom({ id: ownId, player }: Fighter): void {
    const ids = [...this.fighters.keys(), ...this.beasts.keys(), ...this.npcs.keys()];
    player.send(messages.leaveView, [ids.filter((id) => id !== ownId)]);
  }

  spawn(monsterId: number, cell: Cell, wave: Fighter | null = null): Beast | null {
    const row = MonsterCfg.instance.getCfgById(monsterId);
    if (!row) return null;
    const reach = MonsterResCfg.instance.getCfgById(monsterId)?.reach ?? PLAYER_REACH;
    const beast = new Beast(row, reach, this.grid, cell, wave);
    this.beasts.set(beast.id, beast);
    this.tell(messages.enterView, [0, [beast.record], [], [], [], []]);
    return beast;
  }

  /** Takes monsters away without a fight. */
  remove(beasts: readonly Beast[]): void {
    for (const { id } of beasts) this.beasts.delete(id);
    if (beasts.length > 0) this.tell(messages.leaveView, [beasts.map(({ id }) => id)]);
  }

  /** Puts an NPC on the map, or takes it away. */
  showNpc(npc: messages.Npc, shown: boolean): void {
    const [id] = npc;
    if (shown) {
      this.npcs.set(id, npc);
      this.tell(messages.enterView, [0, [], [], [npc], [], []]);
    } else if (this.npcs.delete(id)) this.tell(messages.leaveView, [[id]]);
  }

  private standing(): messages.Npc[] {
    const list = SceneCfg.instance.getCfgById(this.sceneId)?.npcs ?? [];
    return list.flatMap(([npcId, [x, y], clientOnly], i): messages.Npc[] => {
      if (clientOnly === 1) return [];
      return [[100_000_000 - 1000 * this.sceneId - i, npcId, 1, 0, at(this.grid.nearestFree({ x, y })), 0]];
    });
  }

  // ---- telling

  tell<T extends Body>(id: MessageId<T>, body: T): void {
    for (const { player } of this.fighters.values()) if (player.session?.isInScene) player.send(id, body);
  }

  private tellOthers<T extends Body>(but: Unit, id: MessageId<T>, body: T): void {
    for (const fighter of this.fighters.values())
      if (fighter !== but && fighter.player.session?.isInScene) fighter.player.send(id, body);
  }

  moved(unit: Unit, stops = false): void {
    const body = [unit.id, unit.speed, at(unit.cell), at(unit.target), 0, unit.rides ? 1 : 0, stops ? 1 : 0] as const;
    this.tellOthers(unit, messages.moved, body);
  }

  // ---- fighting

  /** A player strikes. Answers with the code that the client gets. */
  strike(fighter: Fighter, skill: number, targetId: number): number {
    const now = clock.now();
    const row = SkillCfg.instance.getCfgClsByLV(skill, skillLevel(fighter.player, skill));
    const ready = (fighter.coolDowns.get(skill) ?? 0) - GRACE_MS <= now && now - fighter.lastCast >= CAST_MS;
    if (!row || fighter.isDead || !ready) return REFUSED;
    const target = this.beasts.get(targetId);
    if (!target && targetId !== 0) return GONE;
    if (target?.isDead) return DEAD;
    if (target && fighter.distanceTo(target) > target.reach + PLAYER_REACH + TOLERANCE) return REFUSED;
    const isAlone = target && row.spread === 0;
    const targets = isAlone ? [target] : this.near(target ?? fighter, target ? row.spread : PLAYER_REACH);
    fighter.lastCast = fighter.lastFight = now;
    fighter.looksAround = false;
    const cd = skill === NORMAL_ATTACK ? 0 : row.cd;
    fighter.coolDowns.set(skill, now + cd);
    this.tell(messages.cast, [fighter.id, skill, targetId, 0, cd, 0, 0, row.id]);
    const hits = targets.map((beast) => {
      const critical = Math.random() < CRITICAL_CHANCE;
      const power = Math.max(1, fighter.attack * (row.damage / 100) - beast.row.defence);
      return { beast, critical, amount: Math.round(power * (0.9 + Math.random() * 0.2) * (critical ? 2 : 1)) };
    });
    for (const { beast, amount } of hits) {
      fighter.dealt += Math.min(beast.life, amount);
      beast.life = Math.max(0, beast.life - amount);
      beast.prey ??= fighter;
    }
    if (hits.length > 0) {
      const list = hits.map(({ beast, critical, amount }) =>
        hurt(beast, amount, critical ? CRITICAL : PLAIN, skill, fighter),
      );
      this.tell(messages.lives, [list]);
    }
    for (const { beast } of hits) if (beast.isDead) this.kill(beast, fighter, skill);
    return 0;
  }

  revive(fighter: Fighter, cell: Cell | null): void {
    fighter.life = fighter.maxLife;
    fighter.diedAt = 0;
    if (cell) {
      fighter.cell = cell;
      this.tell(messages.transmitted, [fighter.id, at(cell)]);
    }
    fighter.player.send(messages.revived, [0]);
    this.tell(messages.someoneRevived, [fighter.id]);
    this.tell(messages.life, [fighter.maxLife, fighter.maxLife, fighter.id]);
  }

  private kill(beast: Beast, killer: Fighter, skill: number): void {
    const { row } = beast;
    const { player } = killer;
    this.tell(messages.died, [beast.id, killer.id, BY_PLAYER, player.role.name, row.id, 0, skill]);
    const drops = row.drops.flatMap(([item = 0, count = 0, chance = 0]): At[] =>
      Math.random() * 10_000 < chance ? [[item, count]] : [],
    );
    player.send(messages.dropped, [at(beast.cell), [[COPPER, row.copper], ...drops], beast.id]);
    const { level } = growth(player);
    rewards.give(player, [[EXPERIENCE, row.exp], [COPPER, row.copper], ...drops], KILL);
    if (growth(player).level > level) tellSkills(player);
    for (const guest of Room.guests) guest.killed?.(this, beast, killer);
    clock.after(LIE_MS, () => this.remove([beast]));
  }

  private near(unit: Unit, radius: number): Beast[] {
    return [...this.beasts.values()].filter((beast) => !beast.isDead && unit.distanceTo(beast) <= radius);
  }

  // ---- what happens by itself

  private tick(): void {
    const now = clock.now();
    for (const beast of this.beasts.values()) if (!beast.isDead) this.act(beast, now);
    if (now - this.lastRecovery >= 1000) {
      this.lastRecovery = now;
      for (const fighter of this.fighters.values()) this.recover(fighter, now);
    }
    for (const guest of Room.guests) guest.tick?.(this);
  }

  /** A monster goes for who comes near or hits it, and home when it was led too far away. */
  private act(beast: Beast, now: number): void {
    if (beast.roarsAt > 0) {
      if (now >= beast.roarsAt) this.roar(beast);
      return;
    }
    if (this.grid.distance(beast.cell, beast.home) > GIVES_UP && !beast.isGoingHome) {
      beast.prey = null;
      beast.life = beast.maxLife;
      beast.isGoingHome = true;
      beast.goTo(beast.home);
      this.moved(beast);
      this.tell(messages.life, [beast.life, beast.maxLife, beast.id]);
    }
    if (beast.isWalking) return;
    if (beast.isGoingHome && beast.goOn()) {
      this.moved(beast);
      return;
    }
    beast.isGoingHome = false;
    if (beast.prey?.isDead) beast.prey = null;
    beast.prey ??= this.nearestPrey(beast);
    const { prey } = beast;
    if (!prey) return;
    if (beast.distanceTo(prey) > beast.reach) {
      const beside = this.grid.around(prey.cell, beast.reach * 0.5, beast.reach * 0.8);
      if (beside.x === beast.cell.x && beside.y === beast.cell.y) return;
      beast.goTo(beside);
      this.moved(beast);
    } else if (beast.row.bossType > 0 && now >= beast.nextRoar) {
      beast.roarsAt = now + WARNING_MS;
      this.tell(messages.readiesSkill, [beast.id, levelOne(ROAR), WARNING_MS]);
    } else if (now >= beast.nextAttack) {
      beast.nextAttack = now + BITE_MS;
      this.hit(beast, BITE, prey, [prey]);
    }
  }

  private nearestPrey(beast: Beast): Fighter | null {
    let nearest: Fighter | null = null;
    let least = NOTICES;
    for (const fighter of this.fighters.values()) {
      const distance = fighter.distanceTo(beast);
      if (fighter.isDead || fighter.looksAround || distance >= least) continue;
      least = distance;
      nearest = fighter;
    }
    return nearest;
  }

  /** Whoever has left the marked ground in time is spared. */
  private roar(beast: Beast): void {
    const { cd = 0, warnRange = 0 } = SkillCfg.instance.getCfgClsByLV(ROAR, 1) ?? {};
    beast.roarsAt = 0;
    beast.nextRoar = clock.now() + cd;
    beast.nextAttack = clock.now() + BITE_MS;
    const struck = [...this.fighters.values()].filter(
      (fighter) => !fighter.isDead && this.grid.isMarked(beast.cell, fighter.cell, warnRange),
    );
    this.hit(beast, ROAR, beast.prey ?? struck[0], struck);
  }

  private hit(beast: Beast, skill: number, target: Fighter | undefined, struck: readonly Fighter[]): void {
    const now = clock.now();
    const power = (beast.row.attack * (SkillCfg.instance.getCfgClsByLV(skill, 1)?.damage ?? 0)) / 100;
    this.tell(messages.cast, [beast.id, skill, target?.id ?? 0, 0, 0, 0, 0, levelOne(skill)]);
    const hits = struck.map((fighter) => {
      const amount = Math.max(1, Math.round(power * (0.9 + Math.random() * 0.2) - fighter.defence));
      fighter.life = Math.max(0, fighter.life - amount);
      fighter.lastFight = now;
      return hurt(fighter, amount, PLAIN, skill, beast);
    });
    if (hits.length > 0) this.tell(messages.lives, [hits]);
    for (const fighter of struck) {
      if (!fighter.isDead) continue;
      fighter.diedAt = now;
      this.tell(messages.died, [fighter.id, beast.id, BY_MONSTER, beast.row.name, 0, 0, skill]);
      fighter.player.send(messages.allDead, [fighter.id, REVIVE_PRICE]);
    }
  }

  private recover(fighter: Fighter, now: number): void {
    if (fighter.isDead || fighter.life >= fighter.maxLife || now - fighter.lastFight < RECOVER_AFTER_MS) return;
    fighter.life = Math.min(fighter.maxLife, fighter.life + Math.ceil(fighter.maxLife * RECOVERS));
    this.tell(messages.life, [fighter.life, fighter.maxLife, fighter.id]);
  }
}

/** Gives what was won; the bag takes this over from the purse. */
export const rewards = { give: earn };

const levelOne = (skill: number): number => skill * 10_000 + 1;

/** 0 for a skill that the role has not learnt. */
const skillLevel = (player: Player, skill: number): number =>
  skillsOf(player).find(([known]) => known === skill)?.[1] ?? 0;

const hurt = ({ id, maxLife, life }: Unit, amount: number, type: number, skill: number, from: Unit): messages.Hurt => [
  id,
  maxLife,
  life,
  amount,
  type,
  skill,
  from.id,
  0,
];

const humanOf = (fighter: Fighter): messages.Human => [
  fighter.speed,
  fighter.life,
  fighter.maxLife,
  at(fighter.cell),
  at(fighter.target),
  showRecord(fighter.player),
  90,
  fighter.isDead ? 1 : 0,
  0,
];
