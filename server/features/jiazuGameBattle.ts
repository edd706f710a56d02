import type { Cell } from "../../src/game/map/cells";
import { type Npc, transmitted } from "../../src/game/scene/messages";
import { getSkillPureIdById } from "../../src/modules/common/itemIds";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/jiazuGame/messages";
import {
  BASES,
  LARGE_AREA,
  LEAGUE,
  LEAGUE_MAP,
  LEAGUE_SCENE,
  P,
  STRONGHOLD,
  TREASURE,
} from "../../src/modules/jiazuGame/params";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { NOT_OPEN, REFUSED } from "../game/refusals";
import { answer, onEntry } from "../game/requests";
import { boosts } from "../scene/boosts";
import { CAMPS, fightOn, PEACE } from "../scene/enemies";
import type { Fighter } from "../scene/Fighter";
import { hit } from "../scene/fight";
import type { Human } from "../scene/Human";
import { Led } from "../scene/Led";
import { at, Room } from "../scene/Room";
import { rites } from "../scene/rites";
import { closeRoom } from "../scene/rooms";
import { looks } from "../scene/showRecord";
import { softenings } from "../scene/softenings";
import { isFunctionOpen } from "./functions";
import { gatherable } from "./gathering";
import { guildOf, guilds } from "./guilds";
import { beforeSettling, fought, type Match, matchOf } from "./jiazuGame";
import { doors, enterScene, ground, homeOf, visitOf } from "./scene";
import { taught, tellSkills } from "./skills";

const [NOT_YET, PREPARING, OWN_ALREADY, NO_RAGE] = [50182, 50184, 43293, 43294];
/** A guild comes with so many, its players first. */
const TEAM = 4;
const [SECOND, RETURNS_MS, TAKES_MS, BOX_EVERY_MS, SCORES_EVERY] = [1000, 10_000, 5000, 60_000, 5];
const [HELD, HELD_LARGE, BOX, KILL] = [1, 3, 50, 1];
const [SKILL_MS, STRONGER, SOFTER, HEALS] = [30_000, 0.3, 0.3, 0.04];
const [BOMB_MS, BOMB_REACH, BOMB_PERCENT] = [3000, 300, 500];
/** Where both guilds begin. */
const CAMP_CELLS: Readonly<Record<number, Cell>> = { [BASES[0]]: { x: 6, y: 32 }, [BASES[1]]: { x: 89, y: 32 } };
const BOX_ID = 95_000_000;
const AT_HAND = 150;

const param = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;
const bombSkill = (): number => getSkillPureIdById(param(P.bomb));
const places = () =>
  DataCfg.rows("scene_family_battle").filter(({ mapId, level }) => mapId === LEAGUE_MAP && level === 1);

interface Side {
  readonly id: string;
  readonly base: number;
  score: number;
  rage: number;
  /** The guild's skill that works now. */
  skill: readonly [type: number, end: number];
}

/** One match, from the first player who comes to its end. */
class Battle {
  readonly sides: readonly Side[];
  readonly holders = new Map<number, string>();
  readonly boxes = new Set<number>();
  private readonly takers = new Map<number, { readonly person: Player; readonly end: number }>();
  private readonly spirit = new Map<number, number>();
  private readonly streaks = new Map<number, number>();
  private readonly bombs = new Map<number, number>();
  private readonly fallen = new Set<number>();
  private readonly awayUntil = new Map<number, number>();
  private readonly fighters = new Set<number>();
  private lastLook = 0;
  private seconds = 0;
  private nextBox = 0;
  private told = "";

  constructor(
    readonly room: Room,
    readonly match: Match,
  ) {
    this.sides = match.guildIds.map((id, i) => ({ id, base: BASES[i] ?? BASES[0], score: 0, rage: 0, skill: [0, 0] }));
    this.nextBox = match.times.begins + BOX_EVERY_MS / 2;
  }

  get hasBegun(): boolean {
    return clock.now() >= this.match.times.begins;
  }

  sideOf(person: Player): Side | undefined {
    const id = guildOf(person)?.id;
    return this.sides.find((side) => side.id === id);
  }

  get snapshot(): messages.Snapshot {
    const rows = this.sides.map(({ id, base, score, rage }): messages.GuildRow => {
      const guild = guilds.get(id);
      return [base, id, guild?.name ?? "", guild?.serverId ?? 0, score, rage];
    });
    const takers = [...this.takers].map(([area, { person }]) => [area, guildOf(person)?.id ?? "", person.id] as const);
    const scores = this.sides.map(({ id, score }) => [id, score] as const);
    return [rows, [...this.holders], [...this.boxes], takers, scores];
  }

  tellOwn(player: Player): void {
    player.send(messages.ownState, [this.spirit.get(player.id) ?? 0, [...this.bombs.keys()]]);
  }

  private tellAll(): void {
    for (const { player } of this.room.fighters.values()) this.tellOwn(player);
  }

  // ---- coming, falling, rising

  enter(fighter: Fighter): void {
    this.fighters.add(fighter.id);
    this.place(fighter);
    fighter.player.send(messages.snapshot, this.snapshot);
    this.tellOwn(fighter.player);
    if (this.hasBegun) this.room.pkMode = CAMPS;
  }

  private place(human: Human): void {
    const side = this.sideOf(human.person);
    const camp = side && CAMP_CELLS[side.base];
    if (!camp) return;
    human.cell = this.room.grid.nearestFree(camp);
    this.room.tell(transmitted, [human.id, at(human.cell)]);
  }

  fell(dead: Human, killer: Human): void {
    const [side, loser] = [this.sideOf(killer.person), this.sideOf(dead.person)];
    if (!side || !loser || side === loser) return;
    const streak = (this.streaks.get(killer.id) ?? 0) + 1;
    const broken = this.streaks.get(dead.id) ?? 0;
    this.streaks.set(killer.id, streak);
    this.streaks.delete(dead.id);
    side.score += KILL;
    if (dead.player) {
      this.fallen.add(dead.id);
      this.spirit.set(dead.id, (this.spirit.get(dead.id) ?? 0) + 1);
      this.tellOwn(dead.player);
    } else this.awayUntil.set(dead.id, clock.now() + RETURNS_MS);
    const names = [killer, dead].flatMap(({ name, person }) => [name, guildOf(person)?.name ?? ""]);
    const [killerName = "", killerGuild = "", deadName = "", deadGuild = ""] = names;
    const isNews = streak === 1 && broken > 1 ? 1 : 0;
    this.room.tell(messages.killed, [isNews, killerName, killerGuild, deadName, deadGuild, streak]);
  }

  // ---- strongholds and boxes

  takes(person: Player, area: number, ms: number): void {
    this.takers.set(area, { person, end: clock.now() + ms });
  }

  capture(person: Player, area: number): void {
    const side = this.sideOf(person);
    if (!side) return;
    this.holders.set(area, side.id);
    this.takers.delete(area);
    this.tellCapture(person, area, 0, area === LARGE_AREA ? HELD_LARGE : HELD);
    // Whoever patrols sets out for the next one at once, and mustn't take this one again.
    this.tellChange();
  }

  open(person: Player, area: number): void {
    const side = this.sideOf(person);
    if (!side || !this.boxes.delete(area)) return;
    side.score += BOX;
    this.tellCapture(person, area, 1, BOX);
  }

  private tellCapture(person: Player, area: number, kind: number, score: number): void {
    this.room.tell(messages.captured, [kind, area, person.role.name, guildOf(person)?.name ?? "", score]);
  }

  // ---- skills

  useGuildSkill(side: Side, type: number): void {
    side.rage -= param(P.rage);
    side.skill = [type, clock.now() + SKILL_MS];
    for (const { player } of this.room.fighters.values()) {
      if (this.sideOf(player) === side) player.send(messages.guildSkillUsed, [type]);
    }
  }

  hasSkill(person: Player, type: number): boolean {
    const [own, end] = this.sideOf(person)?.skill ?? [0, 0];
    return own === type && end > clock.now();
  }

  /** The bomb goes off a moment after the skill. */
  placeBomb(human: Human): boolean {
    const spirit = this.spirit.get(human.id) ?? 0;
    if (spirit < param(P.spirit)) return false;
    this.spirit.set(human.id, spirit - param(P.spirit));
    this.bombs.set(human.id, clock.now() + BOMB_MS);
    this.tellAll();
    return true;
  }

  private explode(id: number): void {
    this.bombs.delete(id);
    const human = this.room.fighters.get(id);
    if (human && !human.isDead) {
      const struck = this.room.humans.filter(
        (other) => !other.isDead && other.camp !== human.camp && human.distanceTo(other) <= BOMB_REACH,
      );
      if (struck.length > 0) hit(this.room, human, bombSkill(), BOMB_PERCENT, struck);
    }
    this.tellAll();
  }

  // ---- what happens by itself

  tick(): void {
    const now = clock.now();
    for (const [id, end] of this.bombs) if (now >= end) this.explode(id);
    for (const fighter of this.room.fighters.values()) {
      if (fighter.isDead || !this.fallen.delete(fighter.id)) continue;
      // Who rises begins in his camp, and makes his guild angrier.
      this.place(fighter);
      const side = this.sideOf(fighter.player);
      if (side) side.rage++;
    }
    if (now - this.lastLook < SECOND) return;
    this.lastLook = now;
    if (this.hasBegun) this.fight(now);
    this.tellChange();
  }

  private tellChange(): void {
    const { snapshot } = this;
    if (`${snapshot}` === this.told) return;
    this.told = `${snapshot}`;
    this.room.tell(messages.snapshot, snapshot);
  }

  private fight(now: number): void {
    if (this.room.pkMode === PEACE) this.room.pkMode = CAMPS;
    for (const [area, { end }] of this.takers) if (now > end + SECOND) this.takers.delete(area);
    if (++this.seconds % SCORES_EVERY === 0) {
      for (const [area, id] of this.holders) {
        const side = this.sides.find((each) => each.id === id);
        if (side) side.score += area === LARGE_AREA ? HELD_LARGE : HELD;
      }
    }
    if (now >= this.nextBox) this.bringBox(now);
    for (const side of this.sides) this.bringOthers(side, now);
    for (const led of this.room.led.values()) this.lead(led, now);
    for (const human of this.room.humans) {
      if (!human.isDead && this.hasSkill(human.person, 2)) {
        human.life = Math.min(human.maxLife, human.life + Math.round(human.maxLife * HEALS));
      }
    }
  }

  private bringBox(now: number): void {
    this.nextBox = now + BOX_EVERY_MS;
    const free = places().filter(({ areaId, npcBox }) => npcBox > 0 && !this.boxes.has(areaId));
    const place = free[Math.floor(Math.random() * free.length)];
    if (!place) return;
    const { areaId, npcBox, npcBoxPos } = place;
    const [x = 0, y = 0] = npcBoxPos;
    this.boxes.add(areaId);
    const npc: Npc = [BOX_ID + areaId, npcBox, 1, 0, at(this.room.grid.nearestFree({ x, y })), 0];
    this.room.showNpc(npc, true);
    this.room.tell(messages.boxComes, [areaId]);
  }

  /** Members who don't play fight too, as long as there is room. */
  private bringOthers({ id, base }: Side, now: number): void {
    const guild = guilds.get(id);
    const camp = CAMP_CELLS[base];
    if (!guild || !camp) return;
    const here = this.room.humans.filter(({ person }) => guildOf(person) === guild).length;
    const ready = guilds
      .membersOf(guild)
      .filter((member) => member.role.account === "" && (this.awayUntil.get(member.id) ?? 0) <= now);
    for (const member of ready.slice(0, Math.max(0, TEAM - here))) {
      this.room.lead(member, Number(id), this.room.grid.nearestFree(camp));
    }
  }

  /** Without an enemy in sight they go for the nearest stronghold of others. */
  private lead(led: Led, now: number): void {
    if (led.isDead) {
      this.room.dismiss(led);
      return;
    }
    if (led.prey) return;
    const own = guildOf(led.person)?.id;
    const [goal] = places()
      .filter(({ areaId }) => this.holders.get(areaId) !== own)
      .map(({ areaId, npcBasePos: [x = 0, y = 0] }) => ({ areaId, cell: this.room.grid.nearestFree({ x, y }) }))
      .sort((a, b) => this.room.grid.distance(led.cell, a.cell) - this.room.grid.distance(led.cell, b.cell));
    if (!goal) return;
    if (this.room.grid.distance(led.cell, goal.cell) > AT_HAND) {
      if (led.isWalking) return;
      led.goTo(goal.cell);
      this.room.moved(led);
      return;
    }
    const taker = this.takers.get(goal.areaId);
    if (!taker || guildOf(taker.person)?.id !== own) this.takes(led.person, goal.areaId, TAKES_MS);
    else if (now >= taker.end) this.capture(taker.person, goal.areaId);
  }

  end(): void {
    const scores = new Map(this.sides.map(({ id, score }) => [id, score]));
    fought.set(`${this.match.number} ${this.match.id}`, { scores, fighters: this.fighters });
    for (const { player } of [...this.room.fighters.values()]) enterScene(player, homeOf(player));
    battles.delete(this.room);
    closeRoom(this.room);
  }
}

const battles = new Map<Room, Battle>();
const battleOf = (player: Player): Battle | undefined => {
  const room = visitOf(player)?.room;
  return room && battles.get(room);
};

beforeSettling.push(() => {
  for (const battle of [...battles.values()]) battle.end();
});

fightOn([LEAGUE_SCENE], PEACE);
ground([LEAGUE_SCENE], {
  shared: "world",
  mayEnter(player, { level }) {
    if (!isFunctionOpen(player, LEAGUE)) return NOT_OPEN;
    return matchOf(player)?.id === level ? 0 : NOT_YET;
  },
});

/** The client has to know its camp before it loads the map. */
doors.push((player, { mapId }) => {
  const match = mapId === LEAGUE_MAP ? matchOf(player) : null;
  if (match) {
    const known = [...battles.values()].find((battle) => battle.match.id === match.id);
    player.send(messages.snapshot, (known ?? new Battle(new Room(LEAGUE_MAP, undefined, match.id), match)).snapshot);
  }
  return false;
});

/** Guilds are camps, but only here: elsewhere friend and foe are told apart by others. */
looks.push((player) => (battleOf(player) ? { camp: Number(guildOf(player)?.id ?? 0) } : {}));
boosts.push((person) => (battleOf(person)?.hasSkill(person, 0) ? STRONGER : 0));
softenings.push((struck) => (battleOf(struck)?.hasSkill(struck, 1) ? SOFTER : 0));

function teach(player: Player, isIn: boolean): void {
  const skill = bombSkill();
  if (isIn) taught(player)[skill] = 1;
  else delete taught(player)[skill];
  tellSkills(player);
}
// A server that ended during a match has kept it.
onEntry((player) => {
  if (taught(player)[bombSkill()] && !battleOf(player)) teach(player, false);
});

Room.guests.push({
  entered(room, fighter) {
    if (room.sceneId !== LEAGUE_MAP) return;
    const match = matchOf(fighter.player);
    let battle = battles.get(room);
    if (!battle && match) battles.set(room, (battle = new Battle(room, match)));
    rites.set(bombSkill(), (human) => battleOf(human.person)?.placeBomb(human) ?? false);
    battle?.enter(fighter);
    teach(fighter.player, true);
  },
  left(room, fighter) {
    if (room.sceneId === LEAGUE_MAP) teach(fighter.player, false);
  },
  fell(room, dead, killer) {
    const by = killer instanceof Led || "player" in killer ? (killer as Human) : null;
    if (by) battles.get(room)?.fell(dead, by);
  },
  tick(room) {
    battles.get(room)?.tick();
  },
});

// ---- gathering

const areaOf = ([, npcId]: Npc): number =>
  places().find(({ npcBase, npcBox }) => npcBase === npcId || npcBox === npcId)?.areaId ?? 0;

function gatherRefusal(player: Player, npc: Npc): number {
  const battle = battleOf(player);
  if (!battle) return REFUSED;
  if (!battle.hasBegun) return PREPARING;
  return battle.holders.get(areaOf(npc)) === guildOf(player)?.id ? OWN_ALREADY : 0;
}

const gatherMs = ([, npcId]: Npc): number => DataCfg.getCfgById("npc", npcId)?.gatherMs ?? 0;

gatherable(STRONGHOLD, {
  refusal: gatherRefusal,
  duration(player, npc) {
    const ms = gatherMs(npc);
    battleOf(player)?.takes(player, areaOf(npc), ms);
    return ms;
  },
  finds(player, npc) {
    battleOf(player)?.capture(player, areaOf(npc));
    return [];
  },
  comesBack: 100,
});
gatherable(TREASURE, {
  finds(player, npc) {
    battleOf(player)?.open(player, areaOf(npc));
    return [];
  },
  comesBack: 0,
});

answer(messages.useGuildSkill, (player, [type]) => {
  const battle = battleOf(player);
  const side = battle?.sideOf(player);
  const isKnown = P.buffs[type] !== undefined;
  const code = !battle || !side || !isKnown ? REFUSED : side.rage < param(P.rage) ? NO_RAGE : 0;
  if (code === 0 && battle && side) battle.useGuildSkill(side, type);
  player.send(messages.guildSkillAnswered, [code]);
});
