/*
 * Plays a client against the server's own code without a network. A session whose send appends to
 * a list stands for the line; ask dispatches a request straight to the server, and heard, last and
 * enter look up in that list what came back. The list outlives a lost line, so answers from before
 * and after a new login stand in it together.
 */
import { growth } from "../server/features/player";
import { visitOf } from "../server/features/scene";
import type { Player } from "../server/game/Player";
import { dispatch } from "../server/game/requests";
import type { Session } from "../server/game/Session";
import { World } from "../server/game/World";
import type { Beast } from "../server/scene/Beast";
import { Room } from "../server/scene/Room";
import { goTo } from "../src/game/scene/messages";
import { entryRefused } from "../src/modules/dungeon/messages";
import { askTime, mapLoaded } from "../src/modules/login/messages";
import type { Body } from "../src/net/codec";
import type { MessageId } from "../src/net/message";

/** A player who goes into copies and fights there, on a server of his own or beside a fellow. */
export class Visitor {
  readonly player: Player;
  private told: (readonly [id: number, body: Body])[] = [];

  constructor(level: number, fellow: Visitor | null = null) {
    // A visitor with a fellow joins the world that is already open, so that both can meet. The
    // suffix keeps his account and name apart from the fellow's.
    if (!fellow) World.open(null);
    const name = fellow ? `${fellow.player.role.name}乙` : "甲";
    const role = World.instance.store.create({ account: name, serverId: 3, name, sex: 1 });
    this.player = World.instance.take(role);
    // Set before come, so that the login already sees this level.
    growth(this.player).level = level;
    this.come();
  }

  /** Logs in, for the first time or after a lost line. */
  come(): void {
    const send = (id: number, body: Body): void => void this.told.push([id, body]);
    this.player.session = { player: this.player, isInScene: false, send } as unknown as Session;
    for (const id of [askTime, mapLoaded]) this.ask(id, null as never);
  }

  loseLine(): void {
    this.player.session = null;
    this.player.offlineSince = Date.now();
  }

  ask<T extends Body>(id: MessageId<T>, body: T): void {
    // After loseLine there is no session, and a request is dropped without an error.
    if (this.player.session) dispatch(this.player.session, id, body);
  }

  /** All that he has heard of one kind. */
  heard<T extends Body>(id: MessageId<T>): T[] {
    return this.told.filter(([known]) => known === id).map(([, body]) => body as T);
  }

  last<T extends Body>(id: MessageId<T>): T {
    const body = this.heard(id).at(-1);
    if (body === undefined) throw new Error(`nobody has said ${id}`);
    return body;
  }

  /** Answers why he was refused, or 0. */
  enter(mapId: number, level = 1): number {
    // Earlier refusals stay in the list: with two of them before, only one at index 2 belongs to
    // this attempt.
    const before = this.heard(entryRefused).length;
    this.ask(goTo, [mapId, level, [], [0, 0]]);
    this.ask(mapLoaded, null as never);
    return this.heard(entryRefused)[before]?.[0] ?? 0;
  }

  get alive(): Beast[] {
    return [...(visitOf(this.player)?.room.beasts.values() ?? [])].filter(({ isDead }) => !isDead);
  }

  get lord(): Beast {
    const lord = this.alive.find(({ row }) => row.bossType > 0);
    if (!lord) throw new Error("no lord is there");
    return lord;
  }

  kill(beast = this.alive[0]): void {
    const visit = visitOf(this.player);
    if (!visit || !beast) throw new Error("nobody is there");
    // Life is gone before the guests are told, so each of them meets the beast in that state. No
    // strike takes place.
    beast.life = 0;
    for (const guest of Room.guests) guest.killed?.(visit.room, beast, visit.fighter);
  }
}
