import type { Cell } from "../../src/game/map/cells";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import {
  bossComes,
  copyEnded,
  enterNextLevel,
  entryRefused,
  fightBegins,
  ownStatistics,
  ranking,
  type UnitStatistics,
  waveComes,
} from "../../src/modules/dungeon/messages";
import { resultMs } from "../../src/modules/result/resultMs";
import type { Replied } from "../../src/net/message";
import { damageRow } from "../game/card";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { answer } from "../game/requests";
import { Beast } from "../scene/Beast";
import type { Fighter } from "../scene/Fighter";
import type { Human } from "../scene/Human";
import { FOES, FRIENDS, Led } from "../scene/Led";
import { Room } from "../scene/Room";
import { closeRoom } from "../scene/rooms";
import { fightAttributes } from "./attributes";
import { give } from "./bag";
import { deed } from "./deeds";
import { LISTED, TOLD } from "./gains";
import { sendMail } from "./mail";
import {
  changeInPlace,
  doors,
  type Entry,
  enterScene,
  type Ground,
  go,
  ground,
  homeOf,
  unfinished,
  visitOf,
} from "./scene";

const GRACE_MS = 5000;
/** So long led fellows hold out for the last player of their team. */
const HOLD_MS = 60_000;
const NEXT_WAVE_MS = 1200;
const [NEAR, FAR] = [220, 380];
const NO_WAY_ON = 11044;
export const STILL_FIGHTING = 11054;

export const copyWon = deed("copy");

/** What a copy has brought a player. */
export interface Settlement {
  readonly rewards: readonly (readonly [itemId: number, count: number])[];
  /** What the result of this kind of copy shows besides: stars, score and best score ... */
  readonly more?: readonly number[];
}
const NOTHING: Settlement = { rewards: [] };

type Helper = readonly [id: number, power: number];
/** Who fights beside a player; his followers tell it. */
export const beside = {
  of: (_player: Player): readonly [partners: readonly Helper[], pet: Helper | null] => [[], null],
};

/** Their strength is in his blows: what these have done is shared by power. */
function statisticsOf(player: Player, dealt: number): Replied<typeof ownStatistics> {
  const [partners, pet] = beside.of(player);
  const whole = Math.max(1, fightAttributes(player).convertFight());
  const shareOf = ([id, power]: Helper): UnitStatistics => [0, id, Math.floor((dealt * power) / whole)];
  const [ofPartners, ofPet] = [partners.map(shareOf), pet && shareOf(pet)];
  const ofOthers = [...ofPartners, ...(ofPet ? [ofPet] : [])].reduce((sum, [, , damage]) => sum + damage, 0);
  return [[0, player.role.sex, Math.max(0, dealt - ofOthers)], ofPartners, ofPet];
}

/** A monster, or somebody whom the server leads. */
export type Foe = Beast | Led;

/** Who comes together: monsters by their ids, and people whom the server leads. */
export type Wave = readonly (number | Player)[];

/** A fight that goes its own way instead of wave after wave. */
export interface Course {
  killed(foe: Foe): void;
  /** Called ten times a second. */
  tick?(now: number): void;
  /** How much is left of a part of the fight that has an end of its own. */
  readonly leftMs?: number | undefined;
}

/** A kind of copy: wave after wave of foes, until they, the time or the players are at their end. */
export interface Copy extends Ground {
  /** How long a fight may take. */
  readonly ms: number;
  /** It lies over the field on which the player stands: the map stays, and he comes back to his place there. */
  readonly isInPlace?: boolean;
  /** It never ends by itself. The time, or death, only ends it: what was reached by then counts. */
  readonly isTrial?: boolean;
  /** Whether a fight that time or death has ended counts as won all the same. */
  counts?(run: Run): boolean;
  /** In a trial the last one comes again and again. */
  waves?(run: Run): readonly Wave[];
  /** A wave has come. What is special about it can be told to its monsters. */
  comes?(run: Run, beasts: readonly Beast[]): void;
  /** Begins a fight that leads itself. */
  course?(run: Run): Course;
  /** A player is in, and his fight begins. */
  begins?(player: Player, run: Run): void;
  /** What the player gets. Here his attempt counts, and nowhere before. */
  won(player: Player, run: Run): Settlement;
  lost?(player: Player, run: Run): Settlement;
  /** Where a player who has won may go on. */
  next?(player: Player, run: Run): Pick<Entry, "mapId" | "level"> | null;
}

const copies = new Map<number, Copy>();
const runs = new WeakMap<Room, Run>();
const typeOf = (sceneId: number): number => SceneCfg.instance.getSceneType(sceneId);

/** Makes maps of these scene types copies. Who may enter them, and with whom, stands in the same rules. */
export function copy(sceneTypes: readonly number[], rules: Copy): void {
  ground(sceneTypes, rules);
  for (const type of sceneTypes) copies.set(type, rules);
}

/** The fight in the copy where a player is. */
export function runOf(player: Player): Run | undefined {
  const room = visitOf(player)?.room;
  return room && runs.get(room);
}

/** Who has lost his line while others fight on in his copy, with all that he had done there. */
const missing = new Map<number, { readonly run: Run; readonly fighter: Fighter }>();

/** Whether others fight on in a copy for somebody who has lost his line. */
export const isMissed = (player: Player): boolean => missing.has(player.id);

unfinished.push((player) => {
  const room = missing.get(player.id)?.run.room;
  return room && { mapId: room.sceneId, level: room.level };
});

/**
 * Whether the player is in a copy whose fight isn't over yet. An attempt pays once: what he fights for he can't have
 * without a fight as well, so whatever sweeps a copy asks this first.
 */
export function fightsIn(player: Player, mapId: number): boolean {
  const room = visitOf(player)?.room;
  return room?.sceneId === mapId && (runs.get(room)?.state ?? "on") === "on";
}

/** One fight in a copy, from the first player who is there to the last who leaves. */
export class Run {
  /** Counts from 1. */
  wave = 0;
  killed = 0;
  state: "on" | "won" | "lost" = "on";
  private plan: readonly Wave[] = [];
  private course: Course | null = null;
  private readonly foes = new Set<Foe>();
  /** Led fellows who have fallen: what they have done counts. */
  private readonly fallen: Led[] = [];
  private start = 0;
  private heldUntil = 0;
  private stopClock = (): void => {};

  constructor(
    readonly rules: Copy,
    readonly room: Room,
    /** Who has opened the copy. */
    readonly leader: Player,
    /** Where a copy in place leads back to. */
    readonly field: Room | null,
  ) {}

  get level(): number {
    return this.room.level;
  }

  /** Whether the player is still there to see a result. */
  has({ id }: Player): boolean {
    return this.room.fighters.has(id);
  }

  /** What the one who has opened the copy had to say. */
  get params(): Entry["params"] {
    return visitOf(this.leader)?.params ?? [];
  }

  /** How long the fight has taken. */
  get passedMs(): number {
    return clock.now() - this.start;
  }

  join(fighter: Fighter): void {
    if (this.state !== "on") return;
    if (this.start === 0) {
      this.start = clock.now();
      this.stopClock = clock.after(this.rules.ms, () => this.breakOff());
      this.plan = this.rules.waves?.(this) ?? [];
      this.course = this.rules.course?.(this) ?? null;
      if (!this.course) this.sendWave();
    }
    this.room.isHeld = false;
    const before = missing.get(fighter.id);
    missing.delete(fighter.id);
    if (before?.run === this) fighter.dealt += before.fighter.dealt;
    this.rules.begins?.(fighter.player, this);
    fighter.player.send(fightBegins, [this.course?.leftMs ?? this.rules.ms - this.passedMs]);
  }

  foeKilled(foe: Foe): void {
    if (!this.foes.delete(foe)) return;
    this.killed++;
    if (this.state !== "on") return;
    if (this.course) {
      this.course.killed(foe);
      return;
    }
    if (this.foes.size > 0) return;
    if (this.rules.isTrial || this.wave < this.plan.length) {
      clock.after(NEXT_WAVE_MS, () => this.sendWave());
    } else {
      this.tellWave(this.wave + 1);
      this.settle(true);
    }
  }

  /** With a number behind the last wave none is left. */
  private tellWave(wave: number): void {
    const total = this.plan.length;
    if (total > 1) this.room.tell(waveComes, [[total, wave]]);
  }

  fell(led: Led): void {
    if (led.camp === FRIENDS) this.fallen.push(led);
    else this.foeKilled(led);
  }

  /** Brings a monster into the fight. */
  spawn(monsterId: number, cell: Cell): Beast | null {
    return this.add(this.state === "on" ? this.room.spawn(monsterId, cell) : null);
  }

  /** Brings somebody into the fight whom the server leads. */
  lead(person: Player, cell: Cell): Led | null {
    return this.add(this.state === "on" ? this.room.lead(person, FOES, cell) : null);
  }

  private add<T extends Foe>(foe: T | null): T | null {
    if (foe) this.foes.add(foe);
    return foe;
  }

  /** Takes somebody out of the fight. */
  dismiss(foe: Foe): void {
    if (!this.foes.delete(foe)) return;
    if (foe instanceof Led) this.room.dismiss(foe);
    else this.room.remove([foe]);
  }

  tick(): void {
    if (this.state === "on") this.course?.tick?.(clock.now());
    const isHeld = this.state === "on" && this.hasFellows && clock.now() < this.heldUntil;
    if (this.room.fighters.size > 0 || isHeld) return;
    this.end();
    this.room.clear();
  }

  /** Whether what was reached so far counts, whatever ends the fight. */
  private get hasCounted(): boolean {
    return this.rules.isTrial === true || this.rules.counts?.(this) === true;
  }

  /** Time or death has ended the fight. */
  breakOff(): void {
    this.settle(this.hasCounted);
  }

  /**
   * Walking out ends the fight as time and death do; a trial in which he has done nothing yet costs nothing. Whoever
   * loses the line has lost nothing, unless he is losing a duel: he keeps his attempt, and as long as others fight on he
   * may come back to them. If he doesn't, he gets from such a copy what was reached.
   */
  left(fighter: Fighter): void {
    if (this.state !== "on" || this.start === 0) return;
    const isLost = !fighter.player.session?.isInScene;
    if (isLost && this.room.fighters.size === 0 && this.hasFellows) {
      this.heldUntil = clock.now() + HOLD_MS;
      this.room.isHeld = true;
    }
    const goesOn = this.room.isHeld || (this.rules.shared && this.room.fighters.size > 0);
    if (isLost && goesOn) missing.set(fighter.id, { run: this, fighter });
    else this.settleFor(fighter, isLost && !this.isLosingDuel(fighter));
  }

  /** Somebody against him has more of his life left. */
  private isLosingDuel({ life, maxLife }: Fighter): boolean {
    const isAhead = (foe: Foe): boolean => foe instanceof Led && foe.life / foe.maxLife > life / maxLife;
    return !this.rules.shared && [...this.foes].some(isAhead);
  }

  private get hasFellows(): boolean {
    const { led } = this.room;
    return this.rules.shared === "team" && [...led.values()].some(({ camp, isDead }) => camp === FRIENDS && !isDead);
  }

  private settleFor({ player, dealt }: Fighter, isLost: boolean): void {
    const { hasCounted } = this;
    const hasReached = hasCounted && dealt > 0;
    const isSettled = isLost ? hasReached && !!this.rules.shared : hasReached || !hasCounted;
    if (!isSettled) return;
    const { rewards } = this.settlementOf(player, hasCounted);
    if (!isLost) give(player, rewards, TOLD);
    else if (rewards.length > 0) {
      const name = SceneCfg.instance.getCfgById(this.room.sceneId)?.name ?? "副本";
      sendMail(player, name, "断线期间，这场战斗已经结束。你应得的奖励随信奉上。", rewards);
    }
  }

  /** Nobody is left to whom they could come back. */
  private settleForMissing(): void {
    for (const [id, { run, fighter }] of missing) {
      if (run !== this) continue;
      missing.delete(id);
      this.settleFor(fighter, true);
    }
  }

  /** Who has fought together, also those whom the server leads; who has done most comes first. */
  get team(): readonly Human[] {
    const standing = this.room.humans.filter((human) => human.camp === FRIENDS && !this.fallen.includes(human as Led));
    return [...standing, ...this.fallen].sort((a, b) => b.dealt - a.dealt);
  }

  /** Everybody hears who has done how much. */
  tellShares(): void {
    this.room.tell(ranking, [this.team.map(({ person, dealt }) => damageRow(person, dealt))]);
  }

  private settlementOf(player: Player, hasWon: boolean): Settlement {
    return (hasWon ? this.rules.won(player, this) : this.rules.lost?.(player, this)) ?? NOTHING;
  }

  /** The fight is over, and the players hear what it has brought. They stay until they have read it. */
  settle(hasWon: boolean): void {
    if (this.state !== "on") return;
    this.settleForMissing();
    this.state = hasWon ? "won" : "lost";
    this.stopClock();
    if (this.rules.shared === "team") this.tellShares();
    const fighters = [...this.room.fighters.values()];
    for (const { player, dealt } of fighters) {
      const { rewards, more = [] } = this.settlementOf(player, hasWon);
      give(player, rewards, LISTED);
      if (hasWon) copyWon(player);
      player.send(ownStatistics, statisticsOf(player, dealt));
      player.send(copyEnded, [hasWon, rewards, more]);
    }
    for (const foe of this.foes) this.dismiss(foe);
    const wait = resultMs(typeOf(this.room.sceneId)) + GRACE_MS;
    this.stopClock = clock.after(wait, () => {
      for (const { player } of [...this.room.fighters.values()]) this.leadOut(player);
    });
  }

  leadOut(player: Player): void {
    if (this.field) changeInPlace(player, this.field);
    else enterScene(player, homeOf(player));
  }

  /** The last player has left. */
  end(): void {
    this.stopClock();
    if (this.state === "on") this.settleForMissing();
    // Nothing comes any more, whatever is still on its way.
    if (this.state === "on") this.state = "lost";
    runs.delete(this.room);
    closeRoom(this.room);
  }

  private sendWave(): void {
    const [first] = this.room.fighters.values();
    if (this.state !== "on" || !first) return;
    const total = this.plan.length;
    this.wave++;
    const foes = (this.plan[Math.min(this.wave, total) - 1] ?? []).flatMap((foe) => {
      const cell = this.room.grid.around(first.cell, NEAR, FAR);
      return (typeof foe === "number" ? this.spawn(foe, cell) : this.lead(foe, cell)) ?? [];
    });
    if (foes.length === 0) {
      console.error(`copy ${this.room.sceneId}, level ${this.level}: nobody comes in wave ${this.wave}`);
      this.settle(false);
      return;
    }
    this.rules.comes?.(
      this,
      foes.filter((foe) => foe instanceof Beast),
    );
    this.tellWave(this.wave);
    if (foes.some((foe) => foe instanceof Beast && foe.row.bossType > 0)) this.room.tell(bossComes, []);
  }
}

/** Copies in place are entered and left without another map; from within them every way leads out first. */
doors.push((player, { mapId }) => {
  const visit = visitOf(player);
  const run = runOf(player);
  const rules = copies.get(typeOf(mapId));
  if (run?.field) run.leadOut(player);
  else if (visit && rules?.isInPlace) {
    const { room } = visit;
    const inner = new Room(mapId, room.grid);
    runs.set(inner, new Run(rules, inner, player, room));
    changeInPlace(player, inner);
  } else return false;
  return true;
});

/** Where players go on whose scenes have floors but no end of their own, by scene type. */
export const nextFloors = new Map<number, (player: Player) => Pick<Entry, "mapId" | "level">>();

answer(enterNextLevel, (player) => {
  const run = runOf(player);
  const floor = nextFloors.get(typeOf(visitOf(player)?.room.sceneId ?? 0))?.(player);
  const next = floor ?? (run?.state === "won" ? run.rules.next?.(player, run) : null);
  if (next) go(player, { ...next, params: [], cell: { x: 0, y: 0 } });
  else player.send(entryRefused, [NO_WAY_ON]);
});

Room.guests.push({
  entered: (room, fighter) => {
    const rules = copies.get(typeOf(room.sceneId));
    if (!rules) return;
    let run = runs.get(room);
    if (!run) runs.set(room, (run = new Run(rules, room, fighter.player, null)));
    run.join(fighter);
  },
  killed: (room, beast) => runs.get(room)?.foeKilled(beast),
  fell: (room, dead) => dead instanceof Led && runs.get(room)?.fell(dead),
  tick: (room) => {
    const run = runs.get(room);
    if (!run) return;
    const fighters = [...room.fighters.values()];
    // Whose client has gone comes back to the field, and hears nothing more of the copy.
    for (const fighter of fighters) if (!fighter.player.session?.isInScene) room.leave(fighter);
    if (room.fighters.size > 0 && fighters.every(({ isDead }) => isDead)) run.breakOff();
    run.tick();
  },
  left: (room, fighter) => {
    const run = runs.get(room);
    run?.left(fighter);
    if (room.fighters.size === 0 && !room.isHeld) run?.end();
  },
});
