import type { Cell } from "../../src/game/map/cells";
import * as messages from "../../src/game/scene/messages";
import { MonsterCfg } from "../../src/modules/config/MonsterCfg";
import { MonsterResCfg } from "../../src/modules/config/MonsterResCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { Beast } from "./Beast";
import { CAMPS, PEACE, type PkMode, pkModeOf } from "./enemies";
import type { Fighter } from "./Fighter";
import { recover } from "./fight";
import type { Grid } from "./Grid";
import type { Human } from "./Human";
import { FOES, Led } from "./Led";
import { leadBeast } from "./leadBeast";
import { leadHuman } from "./leadHuman";
import { gridOf } from "./maps";
import { showRecord } from "./showRecord";
import type { Unit } from "./Unit";

const TICK_MS = 100;
const PLAYER_REACH = 250;

type At = readonly [number, number];
export const at = ({ x, y }: Cell): At => [x, y];

/** What else happens in a room; features add themselves. */
export interface RoomGuest {
  entered?(room: Room, fighter: Fighter): void;
  left?(room: Room, fighter: Fighter): void;
  /** A role has taken so much life from a monster. */
  struck?(room: Room, beast: Beast, by: Human, amount: number): void;
  killed?(room: Room, beast: Beast, killer: Human): void;
  /** A role has died, whoever led it. */
  fell?(room: Room, dead: Human, killer: Unit): void;
  /** Called ten times a second while somebody is there. */
  tick?(room: Room): void;
}

/** One map with everybody on it. */
export class Room {
  static readonly guests: RoomGuest[] = [];
  /** Who plays here. */
  readonly fighters = new Map<number, Fighter>();
  /** Roles that the server leads. */
  readonly led = new Map<number, Led>();
  readonly beasts = new Map<number, Beast>();
  readonly npcs: Map<number, messages.Npc>;
  /** Goes on without players: somebody may still come back. */
  isHeld = false;
  private stop: (() => void) | null = null;
  private lastRecovery = 0;
  private mode: PkMode;

  constructor(
    readonly sceneId: number,
    readonly grid: Grid = gridOf(sceneId),
    /** Floor, layer, difficulty or line of the map. */
    readonly level = 1,
  ) {
    this.npcs = new Map(this.standing().map((npc) => [npc[0], npc]));
    this.mode = pkModeOf(sceneId);
  }

  get humans(): Human[] {
    return [...this.fighters.values(), ...this.led.values()];
  }

  get pkMode(): PkMode {
    return this.mode;
  }

  set pkMode(mode: PkMode) {
    this.mode = mode;
    this.tell(messages.pkMode, [mode]);
  }

  // ---- coming and going

  /** The client has loaded the map: now it can take in who is there. */
  enter(fighter: Fighter): void {
    const known = this.fighters.has(fighter.id);
    this.relieve(fighter);
    this.fighters.set(fighter.id, fighter);
    this.stop ??= clock.every(TICK_MS, () => this.tick());
    const all = this.humans;
    const { player } = fighter;
    player.send(messages.pkMode, [this.mode]);
    const monsters = [...this.beasts.values()].filter(({ isDead }) => !isDead).map(({ record }) => record);
    const npcs = [...this.npcs.values()].filter((npc) => isFor(npc, fighter));
    player.send(messages.enterView, [0, monsters, all.map(factorOf), npcs, [], []]);
    player.send(messages.humansShown, [
      all.filter((other) => other !== fighter || !fighter.isShown).map(humanOf),
      [],
      [],
    ]);
    if (known) return;
    this.showToOthers(fighter);
    for (const guest of Room.guests) guest.entered?.(this, fighter);
  }

  leave(fighter: Fighter): void {
    if (!this.fighters.delete(fighter.id)) return;
    this.isGone(fighter);
    for (const guest of Room.guests) guest.left?.(this, fighter);
    if (this.fighters.size === 0 && !this.isHeld) this.clear();
  }

  clear(): void {
    this.stop?.();
    this.stop = null;
    this.beasts.clear();
    this.led.clear();
  }

  /**
   * Brings in a role that the server leads, of a sample person or in the likeness of a player who needn't be there.
   * Where nobody fights the camps do from now on. Answers null when he is here already.
   */
  lead(person: Player, camp: number = FOES, cell = this.grid.start): Led | null {
    if (this.fighters.has(person.id) || this.led.has(person.id)) return null;
    const led = new Led(person, this.grid, camp, cell);
    this.led.set(led.id, led);
    if (this.mode === PEACE) this.pkMode = CAMPS;
    this.showToOthers(led);
    return led;
  }

  /** Who comes himself takes over from his likeness, with the life that it has left. */
  private relieve(fighter: Fighter): void {
    const likeness = this.led.get(fighter.id);
    if (!likeness) return;
    fighter.life = Math.min(likeness.life, fighter.maxLife);
    this.dismiss(likeness);
  }

  /** Takes a led role away without a fight. */
  dismiss(led: Led): void {
    if (this.led.delete(led.id)) this.isGone(led);
  }

  private showToOthers(human: Human): void {
    this.tellOthers(human, messages.enterView, [0, [], [factorOf(human)], [], [], []]);
    this.tellOthers(human, messages.humansShown, [[humanOf(human)], [], []]);
  }

  private isGone(human: Human): void {
    for (const hunter of [...this.beasts.values(), ...this.led.values()]) if (hunter.prey === human) hunter.prey = null;
    this.tell(messages.leaveView, [[human.id]]);
  }

  /** Takes everybody else out of the view of a player who walks on to the next map. */
  hideFrom({ id: ownId, player }: Fighter): void {
    const ids = [...this.fighters.keys(), ...this.led.keys(), ...this.beasts.keys(), ...this.npcs.keys()];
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

  /** Puts an NPC on the map, or takes it away. One that belongs to a player is there for him alone. */
  showNpc(npc: messages.Npc, shown: boolean): void {
    const [id] = npc;
    if (shown) this.npcs.set(id, npc);
    else if (!this.npcs.delete(id)) return;
    for (const fighter of this.fighters.values()) {
      if (!isFor(npc, fighter) || !fighter.player.session?.isInScene) continue;
      if (shown) fighter.player.send(messages.enterView, [0, [], [], [npc], [], []]);
      else fighter.player.send(messages.leaveView, [[id]]);
    }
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

  // ---- what happens by itself

  private tick(): void {
    const now = clock.now();
    for (const beast of this.beasts.values()) if (!beast.isDead) leadBeast(this, beast, now);
    for (const led of this.led.values()) if (!led.isDead) leadHuman(this, led, now);
    if (now - this.lastRecovery >= 1000) {
      this.lastRecovery = now;
      for (const human of this.humans) recover(this, human, now);
    }
    for (const guest of Room.guests) guest.tick?.(this);
  }
}

const humanOf = (human: Human): messages.Human => [
  human.speed,
  human.life,
  human.maxLife,
  at(human.cell),
  at(human.target),
  showRecord(human.person, { camp: human.camp }),
  90,
  human.isDead ? 1 : 0,
  0,
];

const isFor = ([, , , , , owner]: messages.Npc, { id }: Fighter): boolean => owner === 0 || owner === id;

const factorOf = ({ id }: Human): messages.EnterView[2][number] => [id, 1, 0, 0, 0];
