import { visitOf } from "../../../server/features/scene";
import { onWave } from "../../../server/features/waves";
import type { Player } from "../../../server/game/Player";
import { World } from "../../../server/game/World";
import type { Room } from "../../../server/scene/Room";
import type { Unit } from "../../../server/scene/Unit";
import type { GameHandle, SeenRole } from "../../../src/boot/handle";
import type { Bench, Client } from "../client";
import { Fellow } from "../Fellow";
import { until } from "../until";

const WAVES = 3;
const NAMES = ["甲", "乙", "丙", "丁", "戊", "己", "庚", "辛", "壬", "癸"];
/** Whoever walks is a little behind on the client, and further where he is on his way round something. */
const BEHIND = 4;

function roomOf(player: Player): Room {
  const room = visitOf(player)?.room;
  if (!room) throw new Error("the player is nowhere");
  return room;
}

/** What the client has wrong about those who are on the map, by their ids. */
function errorsOf(seen: readonly SeenRole[], { fighters, beasts, npcs }: Room): Map<number, string> {
  const units = new Map<number, Unit>([...fighters, ...beasts]);
  const wrong = new Map<number, string>();
  for (const { id } of seen) if (id > 10_000 && !units.has(id) && !npcs.has(id)) wrong.set(id, `${id} is a ghost`);
  for (const { id, life, isDead, cell } of units.values()) {
    const role = seen.find((other) => other.id === id);
    const server = `${id} has ${life} life on ${cell.x}, ${cell.y}`;
    if (!role) {
      if (!isDead) wrong.set(id, `${server}, the client doesn't know it`);
      continue;
    }
    const isNear = isDead || Math.max(Math.abs(role.x - cell.x), Math.abs(role.y - cell.y)) <= BEHIND;
    if (isNear && role.life === life && role.isDead === isDead) continue;
    wrong.set(id, `${server}, on the client ${role.life} on ${role.x}, ${role.y}${role.isDead ? ", dead" : ""}`);
  }
  return wrong;
}

/**
 * The client's picture is the server's, but for what is on its way between them. The fight goes on meanwhile, so
 * each error has its own time to pass.
 */
async function agrees(client: Client, room: Room): Promise<void> {
  let errors: Map<number, string> | null = null;
  await until("the same picture on both sides", async () => {
    const seen = await client.page.evaluate(() => (globalThis as unknown as { game: GameHandle }).game.roles?.() ?? []);
    const now = errorsOf(seen, room);
    errors = new Map([...now].filter(([id]) => errors?.has(id) ?? true));
    return errors.size === 0;
  }).catch((error: Error) => {
    throw new Error(`${error.message}: ${[...(errors?.values() ?? [])].join("; ")}`);
  });
}

/** The role fights without its player, falls, rises, and fights on among others. */
export default async function fight(bench: Bench): Promise<void> {
  const client = await bench.client();
  await client.open();
  await client.enterGame();
  const player = World.instance.online.at(-1);
  if (!player) throw new Error("nobody is in the game");
  let waves = 0;
  onWave.push((killer) => {
    if (killer.player === player) waves++;
  });
  // Alone: among others the role strikes what is nearest, and the last of its own wave may stand untouched for long.
  for (let i = 1; i <= WAVES; i++) await until(`wave ${i} is beaten`, () => waves >= i);
  const fellows = NAMES.map((name) => new Fellow(client.address, name, player.role.serverId));

  const fighter = visitOf(player)?.fighter;
  if (!fighter) throw new Error("the player has no role on the map");
  await until("the death of a role that is at its last", () => {
    if (!fighter.isDead) fighter.life = 1;
    return fighter.isDead;
  });
  await client.seeText("胜败乃兵家常事");
  await until("the new life", () => !fighter.isDead);
  const risen = Date.now();
  await until("the fight goes on", () => fighter.lastCast > risen);

  const room = roomOf(player);
  await until("all fellows fight", () => room.fighters.size > NAMES.length && fellows.every(({ casts }) => casts > 0));
  await agrees(client, room);
  for (const fellow of fellows) fellow.close();
  if (client.errors.length > 0) throw new Error(client.errors.join("\n"));
}
