/*
 * Sets up the client's scene for tests, with no drawing and no server. On import it replaces
 * loading, windows and the server's clock; enterWorld then turns a sketch into tables and the
 * bytes of a map, builds the world and puts in the player's own role. Further roles come in
 * through addRole, and what the server would say goes through the function that hearServer
 * returns. Time moves when a test advances the timer, by itself or through passUntil.
 */
import "../src/engine/all";
import { vi } from "vitest";
import type { Content } from "../content/table";
import { GlobalData } from "../src/base/GlobalData";
import { loader } from "../src/engine/loader/LoaderManager";
import { Stage } from "../src/engine/stage/Stage";
import { timer } from "../src/engine/time/Timer";
import type { RoleProperties } from "../src/game/entity/PropertyBag";
import { MASTER, MONSTER, NPC, PLAYER, type Role } from "../src/game/entity/Role";
import { GameCenter } from "../src/game/GameCenter";
import { MapUtils } from "../src/game/map/MapUtils";
import { enterRole } from "../src/game/roles/enterRole";
import { SceneModel } from "../src/game/scene/SceneModel";
import { SceneUnits } from "../src/game/scene/SceneUnits";
import { createWorld } from "../src/game/world/createWorld";
import { ModulesUtil } from "../src/modules/common/ModulesUtil";
import { WindowManager } from "../src/modules/core/WindowManager";
import { PlayerModel } from "../src/modules/player/PlayerModel";
import { Channel } from "../src/net/Channel";
import { ByteWriter } from "../tools/tables/ByteWriter";
import { useTables } from "../tools/tables/useTables";

// Nothing is drawn here, the windows over a fight are features of their own, and the server's clock is the scene's.
loader.load = () => {};
WindowManager.instance.open = () => {};
// The empty setter lets code that assigns the server's time run on without effect; with a getter
// alone, such an assignment would throw in a module.
Object.defineProperty(GlobalData, "serverTime", { get: () => timer.now, set: () => {} });
Stage.instance.size(720, 1280);

export const OWN_ID = 100_000_001;
export const FIELD = 1001;

const CELL = { width: 32, height: 24 };
const TILE = 512;
const COLUMNS = 64;
const ROWS = 64;
const WALL = 0x70;

export interface Sketch {
  readonly mapId?: number;
  /** More of the scene's row, as its type. */
  readonly scene?: object;
  /** [column, row, width, height] */
  readonly walls?: readonly (readonly [number, number, number, number])[];
  /** Spawn points: [id, column, row]. */
  readonly spawns?: readonly (readonly [number, number, number])[];
  /** Ways to the next map: [map id, column, row, size]. */
  readonly gates?: readonly (readonly [number, number, number, number])[];
  readonly tables?: Content;
}

const SKILLS: Content = {
  skill: [
    { id: 90010001, skillType: 0 },
    { id: 10100001, skillType: 1, kind: 2 },
  ],
  skill_effect: [{ id: 90010000 }, { id: 10100000, action: 2 }],
  monster_res: [
    { id: 1, reach: 120 },
    { id: 2, reach: 200, kind: 1 },
  ],
};

/** A scene of 64 × 64 cells with the player's own role on a cell; frames pass by `timer.advance`. */
export async function enterWorld(at: readonly [column: number, row: number], sketch: Sketch = {}): Promise<Role> {
  const { mapId = FIELD, scene = {}, tables = {} } = sketch;
  // The row names FIELD as its res whatever the map id is, and the map's bytes are handed over
  // under that same key. The sketch's own scene values come last and win.
  await useTables({ scene: [{ id: mapId, res: FIELD, ...scene }] }, SKILLS, tables);
  ModulesUtil.clearInstance(PlayerModel);
  MapUtils.init(new Map([[`${FIELD}`, blockOf(sketch)]]));
  MapUtils.setCurrentMap(mapId);
  SceneModel.instance.setEnterSceneInfo([mapId, 0, 0, 1, 0, 0]);
  createWorld();
  GameCenter.instance.enterScene();
  const player = PlayerModel.instance;
  // The model and the role added below must share this id.
  player.actorId = OWN_ID;
  player.skills = [
    [9001, 1],
    [1010, 1],
  ];
  return addRole(OWN_ID, MASTER, at, { occ: 1, speed: 300 });
}

export function leaveWorld(): void {
  GameCenter.instance.leaveScene();
}

/**
 * The occ stands before the rest, so a test can replace it.
 */
export const addMonster = (id: number, at: readonly [number, number], more: Partial<RoleProperties> = {}): Role =>
  addRole(id, MONSTER, at, { occ: 1, ...more });

export const addPlayer = (id: number, at: readonly [number, number], more: Partial<RoleProperties> = {}): Role =>
  addRole(id, PLAYER, at, { occ: 1, ...more });

/** Needs a row in the table of NPCs. */
export const addNpc = (id: number, at: readonly [number, number], occ: number): Role => addRole(id, NPC, at, { occ });

export function addRole(
  id: number,
  type: number,
  [x, y]: readonly [number, number],
  properties: Partial<RoleProperties>,
): Role {
  const role = GameCenter.instance.createRole(id, type);
  // Position and destination are the same cell, so the role starts out standing still. Values that
  // the caller gives replace these.
  const all = { pos: { x, y }, desPos: { x, y }, hp: [100, 100] as const, ...properties };
  // Object.entries loses which value belongs to which name, so the casts let one pair stand for
  // all. The properties are set before the role enters.
  for (const [name, value] of Object.entries(all)) role.property.set(name as "id", value as number);
  enterRole(id);
  return role;
}

/** The cell that a role stands on. */
export function cellOf(role: Role): readonly [column: number, row: number] {
  // The y of the transform has the opposite sign to that of the map, hence the minus. A role
  // without a transform counts as standing at 0, 0.
  const { x = 0, y = 0 } = role.property.get("transform") ?? {};
  const cell = MapUtils.getPosition(x, -y);
  return [cell.x, cell.y];
}

/** Answers what says the server's words about those who are in view. */
export function hearServer(): (id: unknown, body: unknown) => void {
  const handlers = new Map<unknown, (body: unknown) => void>();
  const { instance } = Channel;
  // Catches the subscriptions instead of passing them to the channel, so it must be in place
  // before SceneUnits subscribes. A second handler for the same id would replace the first.
  vi.spyOn(instance, "subscribe").mockImplementation((id, caller, handler) => {
    handlers.set(id, (body) => handler.call(caller, body as never));
    return instance;
  });
  new SceneUnits().subscribe();
  // An id that nobody has subscribed to is ignored.
  return (id, body) => handlers.get(id)?.(body);
}

/** Lets time pass until something has come true, at most for some seconds; tells how long it took. */
export function passUntil(isTrue: () => boolean, mostMs = 20_000): number {
  const start = timer.now;
  // Asks before each frame, so something already true takes 0 ms. The limit itself still passes:
  // at 20,000 ms one more frame runs, and the error comes after it.
  while (!isTrue()) {
    if (timer.now - start > mostMs) throw new Error("it has never come true");
    timer.advance(16);
  }
  return timer.now - start;
}

/**
 * Writes the map in the order in which its reader takes it, so neither the order nor the width of
 * a value can change here alone.
 */
function blockOf({ walls = [], spawns = [], gates = [] }: Sketch): Uint8Array {
  const bytes = new ByteWriter();
  const [width, height] = [COLUMNS * CELL.width, ROWS * CELL.height];
  for (const value of [FIELD, width, height, TILE, TILE]) bytes.u16(value);
  // The map measures 2048 by 1536, which makes 4 * 3 = 12 tiles.
  for (let tile = 0; tile < (width / TILE) * (height / TILE); tile++) bytes.u8(0);
  bytes.u8(CELL.width);
  bytes.u8(CELL.height);
  const cells = new Uint8Array(COLUMNS * ROWS);
  for (const [x, y, across, down] of walls) {
    // The cells lie row after row in one array, so a wall that is too wide would run on into the
    // next row.
    for (let row = y; row < y + down; row++) cells.fill(WALL, row * COLUMNS + x, row * COLUMNS + x + across);
  }
  for (const cell of cells) bytes.u8(cell);
  bytes.u8(spawns.length);
  for (const [id, column, row] of spawns) {
    bytes.u8(id);
    bytes.u8(1);
    // A spawn point is one cell index: column 3 in row 2 is 2 * 64 + 3 = 131. Gates keep column
    // and row apart.
    bytes.u32(row * COLUMNS + column);
  }
  bytes.u8(0);
  bytes.u8(gates.length);
  for (const [mapId, column, row, size] of gates) {
    for (const value of [mapId, column, row]) bytes.u32(value);
    bytes.u8(size);
  }
  bytes.u8(0);
  return bytes.done();
}
