import { isMapOpen } from "../../../server/features/mapGroups";
import { earn } from "../../../server/features/purse";
import { visitOf } from "../../../server/features/scene";
import type { Player } from "../../../server/game/Player";
import { World } from "../../../server/game/World";
import type { GameHandle } from "../../../src/boot/handle";
import type { Cell } from "../../../src/game/map/cells";
import { transmitted } from "../../../src/game/scene/messages";
import { COPPER } from "../../../src/modules/player/currencies";
import type { Bench, Client } from "../client";
import { seeAll } from "../seeAll";
import { until } from "../until";

const FIELD = 1001;
const COPY = 1101;
const WEST = 10031;
const EAST = 10032;
/** NPCs of the sample content, by where they stand. */
const WAY_UP: Cell = { x: 17, y: 24 };
const WAY_IN: Cell = { x: 32, y: 19 };
const KEEPER: Cell = { x: 55, y: 38 };
const TOLL = 1000;
/** So many cells around the role no button lies over the ground. */
const SIGHT = { x: 6, y: 8 };
/** Later on there are signs of mail in the corner of it. */
const STRIDE = { x: 5, y: 6 };
const BODY = 50;

/** The player's role in the browser, and what the server knows of it. */
class Walker {
  constructor(
    private readonly client: Client,
    private readonly player: Player,
  ) {}

  get visit(): NonNullable<ReturnType<typeof visitOf>> {
    const visit = visitOf(this.player);
    if (!visit) throw new Error("the player is nowhere");
    return visit;
  }

  get cell(): Cell {
    return this.visit.fighter.cell;
  }

  isNear({ x, y }: Cell, cells = 3): boolean {
    return Math.max(Math.abs(this.cell.x - x), Math.abs(this.cell.y - y)) <= cells;
  }

  /** Taps a cell, or what stands on it. */
  async tap({ x, y }: Cell, above = 0): Promise<void> {
    const point = await this.client.page.evaluate(
      ([column = 0, row = 0]) => (globalThis as unknown as { game: GameHandle }).game.cellOnPage?.(column, row),
      [x, y],
    );
    if (point) await this.client.page.mouse.click(point.x, point.y - above);
  }

  /** Taps its way to a cell that may lie far beyond the screen. */
  async walkTo(target: Cell, isThere = (): boolean => this.isNear(target)): Promise<void> {
    const step = (from: number, to: number, most: number): number => from + Math.max(-most, Math.min(most, to - from));
    await until(`the walk to ${target.x}, ${target.y}`, async () => {
      if (isThere()) return true;
      const { x, y } = this.cell;
      await this.tap({ x: step(x, target.x, STRIDE.x), y: step(y, target.y, STRIDE.y) });
      return false;
    });
  }

  /** Walks to an NPC and speaks to it, again when the first word was lost in a fight. */
  async speakTo(npc: Cell, what: string, hasWorked: () => Promise<boolean> | boolean): Promise<void> {
    await this.walkTo(npc);
    let told = 0;
    await until(what, async () => {
      if (await hasWorked()) return true;
      if (Date.now() - told > 5000) {
        told = Date.now();
        await this.tap(npc, BODY);
      }
      return false;
    });
  }

  comesTo(mapId: number): Promise<void> {
    return seeAll(this.client, this.player, mapId);
  }
}

/** A cell in sight that lies behind a wall, with nobody to talk to in front of it. */
function behindWall({ cell, visit }: Walker): Cell {
  const { grid, npcs } = visit.room;
  const isHidden = ({ x, y }: Cell): boolean =>
    [...npcs.values()].some(([, , , , [column, row]]) => Math.abs(column - x) <= 3 && row - y <= 9 && row - y >= -1);
  for (let x = cell.x - SIGHT.x; x <= cell.x + SIGHT.x; x++) {
    for (let y = cell.y - SIGHT.y; y <= cell.y + SIGHT.y; y++) {
      const target = { x, y };
      const isGood = grid.distance(cell, target) > 200 && grid.isFree(target) && !isHidden(target);
      if (isGood && !grid.isOpen(cell, target)) return target;
    }
  }
  throw new Error(`no wall near ${cell.x}, ${cell.y}`);
}

/** The player taps his way round walls, through portals and over borders, and never sees who isn't there. */
export default async function world(bench: Bench): Promise<void> {
  const client = await bench.client();
  await client.open();
  await client.enterGame();
  const player = World.instance.online.at(-1);
  if (!player) throw new Error("nobody is in the game");
  const walker = new Walker(client, player);
  await walker.comesTo(FIELD);

  const target = behindWall(walker);
  await walker.tap(target);
  await until(`the way round a wall to ${target.x}, ${target.y}`, () => walker.isNear(target, 1)).catch(
    async (error: Error) => {
      throw new Error(`${error.message}; stands on ${walker.cell.x}, ${walker.cell.y} of ${walker.visit.room.sceneId}`);
    },
  );
  const corrected = await client.messages(transmitted);
  if (corrected.length > 0) throw new Error(`the server had to correct the walk: ${JSON.stringify(corrected)}`);

  await walker.speakTo(WAY_IN, "the way into the tomb", () => walker.visit.room.sceneId === COPY);
  await walker.comesTo(COPY);
  const [wayOut] = walker.visit.room.npcs.values();
  if (!wayOut) throw new Error("nobody leads out of the tomb");
  const [x, y] = wayOut[4];
  await walker.speakTo({ x, y }, "the way out of the tomb", () => walker.visit.room.sceneId === FIELD);
  await walker.comesTo(FIELD);

  await walker.speakTo(WAY_UP, "the way up", () => walker.visit.room.sceneId === WEST);
  await walker.comesTo(WEST);
  earn(player, [[COPPER, TOLL]], 0);
  await walker.speakTo(KEEPER, "the way east is opened", () => isMapOpen(player, EAST));
  const { y: row } = walker.cell;
  await walker.walkTo({ x: 70, y: row }, () => walker.visit.room.sceneId === EAST);
  await walker.comesTo(EAST);
  await walker.walkTo({ x: -6, y: row }, () => walker.visit.room.sceneId === WEST);
  await walker.comesTo(WEST);

  const { session } = player;
  session?.drop();
  await until("the connection is back", () => player.session !== null && player.session !== session);
  await walker.comesTo(WEST);
  if (client.errors.length > 0) throw new Error(client.errors.join("\n"));
}
