import { visitOf } from "../../../server/features/scene";
import { onWave } from "../../../server/features/waves";
import { World } from "../../../server/game/World";
import type { Room } from "../../../server/scene/Room";
import type { Unit } from "../../../server/scene/Unit";
import type { GameHandle, SeenRole } from "../../../src/boot/handle";
import { type Bench, type Client, SMALL } from "../client";
import { Fellow } from "../Fellow";
import type { SharedTime } from "../SharedTime";
import { until } from "../until";

const WAVES = 3;
/** A role goes after monsters that stand up to 1000 px away. */
const OUT_OF_SIGHT = [1050, 1300] as const;
const TEN_MINUTES = 600_000;
const NAMES = ["甲", "乙", "丙", "丁", "戊", "己", "庚", "辛", "壬", "癸"];
const LEAST_CASTS = 100;
/** Whoever walks may be a little behind on the client. */
const BEHIND = 2;

/** What the client has wrong about those who are on the map. */
function errorsOf(seen: readonly SeenRole[], { fighters, beasts, npcs }: Room): string[] {
  const units = new Map<number, Unit>([...fighters, ...beasts]);
  const ghosts = seen.filter(({ id }) => id > 10_000 && !units.has(id) && !npcs.has(id));
  const wrong = [...units.values()].flatMap(({ id, life, isDead, cell }) => {
    const role = seen.find((other) => other.id === id);
    const server = `${id} has ${life} life on ${cell.x}, ${cell.y}`;
    if (!role) return [`${server}, the client doesn't know it`];
    const isNear = isDead || Math.max(Math.abs(role.x - cell.x), Math.abs(role.y - cell.y)) <= BEHIND;
    if (isNear && role.life === life && role.isDead === isDead) return [];
    return [`${server}, on the client ${role.life} on ${role.x}, ${role.y}${role.isDead ? ", dead" : ""}`];
  });
  return [...ghosts.map(({ id }) => `${id} is a ghost`), ...wrong];
}

const rolesOn = ({ page }: Client): Promise<readonly SeenRole[]> =>
  page.evaluate(() => (globalThis as unknown as { game: GameHandle }).game.roles?.() ?? []);

/** The role fights without its player, falls, rises, and fights on among others, as fast as the machine can follow. */
export default async function fight(bench: Bench): Promise<void> {
  const client = await bench.client(SMALL);
  await client.open();
  await client.enterGame();
  await bench.time.hold(client.page);
  try {
    await play(client, bench.time);
  } finally {
    await client.page.close();
    bench.time.release();
  }
  if (client.errors.length > 0) throw new Error(client.errors.join("\n"));
}

async function play(client: Client, time: SharedTime): Promise<void> {
  const player = World.instance.online.at(-1);
  const visit = player && visitOf(player);
  if (!visit) throw new Error("the player is nowhere");
  const { fighter, room } = visit;
  let waves = 0;
  onWave.push((killer) => {
    if (killer === fighter) waves++;
  });
  await time.until("three waves are beaten", () => waves >= WAVES);
  await time.until("the next wave", () => [...room.beasts.values()].some(({ isDead }) => !isDead));
  const [beast] = room.beasts.values();
  room.remove([...room.beasts.values()]);
  if (beast) room.spawn(beast.row.id, room.grid.around(fighter.cell, ...OUT_OF_SIGHT), fighter);
  const beaten = waves;
  await time.until("the last of a wave, far away, to be beaten", () => waves > beaten, 120_000);
  // The first time the window may come so late that the role has risen by itself: then it falls again.
  await time.until("the question how to rise, after the death of a role that is at its last", async () => {
    if (!fighter.isDead) fighter.life = 1;
    return (await client.texts()).includes("胜败乃兵家常事");
  });
  await time.until("the new life", () => !fighter.isDead);
  const last = fighter.lastCast;
  await time.until("the fight goes on", () => fighter.lastCast > last);

  const fellows = NAMES.map((name) => new Fellow(client.address, name, player.role.serverId));
  await time.pass(TEN_MINUTES);
  let errors: string[] = [];
  await until("the same picture on both sides", async () => {
    await time.settle();
    // He may have outgrown those among whom he began.
    errors = errorsOf(await rolesOn(client), visitOf(player)?.room ?? room);
    return errors.length === 0;
  }).catch((error: Error) => {
    throw new Error([error.message, ...errors].join("\n"));
  });
  const casts = fellows.map((fellow) => fellow.casts);
  if (casts.some((count) => count < LEAST_CASTS)) throw new Error(`some hardly fight: ${casts}`);
  for (const fellow of fellows) fellow.close();
}
