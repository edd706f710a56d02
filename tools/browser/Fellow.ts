/*
 * Plays the game over a WebSocket by answering the server's messages. Opening the socket sends the
 * login and the new role, the role's id is kept from the answer, and the first humans shown start
 * `act`, which then runs every 100 ms. The handlers keep the cells of monsters and players up to
 * date, and `act` picks its target from them. Strikes, walks and falls set `busyUntil`, before
 * which `act` does nothing.
 */
import { WebSocket } from "ws";
import { clock } from "../../server/game/clock";
import { gridOf } from "../../server/scene/maps";
import type { Cell } from "../../src/game/map/cells";
import * as scene from "../../src/game/scene/messages";
import { askTime, authenticate, createRole, mapLoaded, roleCreated } from "../../src/modules/login/messages";
import { type Body, decodeMessage, encodeMessage } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";

const FIELD = 1001;
const NORMAL_ATTACK = 9001;
const REACH = 250;
const SPEED = 300;
const STRIKE_MS = 600;
const RISE_MS = 5000;

/**
 * A player without a screen: he speaks the game's messages, runs to the nearest monster and strikes it. Where players
 * fight each other he goes for them.
 */
export class Fellow {
  casts = 0;
  deaths = 0;
  private id = 0;
  private cell: Cell = { x: 0, y: 0 };
  private busyUntil = 0;
  /**
   * The goal of the walk under way, null while he stands. `cell` keeps the starting point until
   * `arrive` moves it to the goal.
   */
  private walksTo: Cell | null = null;
  private readonly grid = gridOf(FIELD);
  private readonly monsters = new Map<number, Cell>();
  private readonly players = new Map<number, Cell>();
  private fightsPlayers = false;
  private readonly handlers = new Map<number, (body: Body) => void>();
  private readonly socket: WebSocket;
  private stopActing: (() => void) | null = null;

  constructor(address: string, name: string, serverNumber: number) {
    // Only the first "http" is replaced, so http becomes ws and https becomes wss.
    this.socket = new WebSocket(address.replace("http", "ws"));
    this.socket.binaryType = "arraybuffer";
    this.socket.onopen = () => {
      this.send(authenticate, [name, null, serverNumber, null, null, null, null, [], false]);
      this.send(createRole, [name, 1]);
    };
    this.socket.onmessage = ({ data }) => {
      const { id, body } = decodeMessage(data as ArrayBuffer);
      // Messages without a handler are passed over.
      this.handlers.get(id)?.(body);
    };
    this.on(roleCreated, ([code, id]) => {
      if (code !== 0) throw new Error(`${name} gets no role: ${code}`);
      this.id = Number(id);
      this.send(askTime, [Date.now()]);
    });
    this.on(scene.enterScene, () => this.send(mapLoaded, null));
    this.on(scene.humansShown, ([humans]) => {
      const own = humans.find(([, , , , , [id]]) => id === this.id);
      // His own place is the fourth field; for the others the fifth counts, the cell they are
      // heading for.
      if (own) this.cell = toCell(own[3]);
      for (const [, , , , target, [id]] of humans) if (id !== this.id) this.players.set(id, toCell(target));
      // More humans may be shown later, and ??= keeps them from starting a second timer.
      this.stopActing ??= clock.every(100, () => this.act());
    });
    this.on(scene.enterView, ([, monsters]) => {
      for (const [id, , , , , , target] of monsters) this.monsters.set(id, toCell(target));
    });
    this.on(scene.pkMode, ([mode]) => {
      this.fightsPlayers = mode > 0;
    });
    this.on(scene.moved, ([id, , , target]) => {
      for (const seen of [this.monsters, this.players]) if (seen.has(id)) seen.set(id, toCell(target));
    });
    this.on(scene.leaveView, ([ids]) => {
      for (const id of ids) this.forget(id);
    });
    this.on(scene.transmitted, ([id, cell]) => {
      if (id === this.id) this.cell = toCell(cell);
    });
    this.on(scene.died, ([id]) => {
      this.forget(id);
      if (id === this.id) this.fall();
    });
  }

  /** Stays where he is and fights no more. */
  rest(): void {
    // `stopActing` stays set, so humans who are shown later don't set him going again.
    this.stopActing?.();
    if (this.walksTo) this.arrive(this.walksTo);
  }

  close(): void {
    this.rest();
    this.socket.close();
  }

  private act(): void {
    if (clock.now() < this.busyUntil) return;
    // The walk's time is over, so he stands at the goal now. This has to come before the distances
    // are taken, which start from `cell`.
    if (this.walksTo) this.arrive(this.walksTo);
    const distance = (cell: Cell): number => this.grid.distance(this.cell, cell);
    const [nearest] = [...(this.fightsPlayers ? this.players : this.monsters)].sort(
      ([, a], [, b]) => distance(a) - distance(b),
    );
    if (!nearest) return;
    const [id, cell] = nearest;
    if (distance(cell) <= REACH) {
      this.casts++;
      this.send(scene.useSkill, [NORMAL_ATTACK, id]);
      this.busyUntil = clock.now() + STRIKE_MS;
    } else {
      this.send(scene.walk, [[this.cell.x, this.cell.y], [cell.x, cell.y], 0]);
      this.walksTo = cell;
      // A distance of 900 at a speed of 300 keeps him busy for 3000 ms. The goal stays where the
      // target was at the start; after arriving he looks for the nearest one again.
      this.busyUntil = clock.now() + (distance(cell) / SPEED) * 1000;
    }
  }

  private forget(id: number): void {
    this.monsters.delete(id);
    this.players.delete(id);
  }

  private arrive(cell: Cell): void {
    this.walksTo = null;
    this.cell = cell;
    this.send(scene.stop, [[cell.x, cell.y]]);
  }

  private fall(): void {
    this.deaths++;
    // The walk is dropped, or `act` would later report an arrival at its goal. He acts again 100
    // ms after asking to be revived.
    this.walksTo = null;
    this.busyUntil = clock.now() + RISE_MS + 100;
    clock.after(RISE_MS, () => this.send(scene.revive, [0]));
  }

  private on<T extends Body>(id: MessageId<T>, handler: (body: T) => void): void {
    this.handlers.set(id, handler as (body: Body) => void);
  }

  private send<T extends Body>(id: MessageId<T>, body: T): void {
    // What is sent while the socket isn't open is dropped silently, such as a revival that falls
    // due after `close`.
    if (this.socket.readyState === WebSocket.OPEN) this.socket.send(encodeMessage(id, body));
  }
}

const toCell = ([x, y]: readonly [number, number]): Cell => ({ x, y });
