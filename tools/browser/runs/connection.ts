import { growth } from "../../../server/features/player";
import type { Player } from "../../../server/game/Player";
import { World } from "../../../server/game/World";
import * as scene from "../../../src/game/scene/messages";
import { authenticate, authenticated, clientReady, createRole } from "../../../src/modules/login/messages";
import { passLevel } from "../../../src/modules/miniGame/messages";
import { type Bench, type Client, SMALL } from "../client";
import { seeAll } from "../seeAll";
import { until } from "../until";

const CUTS = 20;
const FIELD = 1001;
/** What the role does by itself meanwhile is no part of coming back, nor is a report that nobody has answered yet. */
const DEEDS: readonly number[] = [scene.walk, scene.stop, scene.useSkill, passLevel];
const OUTAGE_MS = 15_000;
/** The browser's own words on a server that is away; the game's on what was asked for then: pictures, a map, a window. */
const EXPECTED =
  /ERR_(CONNECTION|EMPTY_RESPONSE|INCOMPLETE)|^loading |^Image3D load error|channel not connect|code can't be loaded|not have version/;

/** The line breaks; the game comes back by itself. */
async function cut(client: Client): Promise<void> {
  await client.forget();
  for (const player of World.instance.online) player.session?.drop();
  await comeBack(client);
}

async function comeBack(client: Client): Promise<void> {
  await client.clock.hurryTo(authenticate);
  await client.meet(authenticated);
}

/** What the game has asked for since it came back, until it was ready again. */
async function requests(client: Client): Promise<readonly number[]> {
  let sent: readonly number[] = [];
  await until("the game is ready again", async () => {
    const all = (await client.messages()).flatMap(({ way, id }) => (way === "out" && !DEEDS.includes(id) ? [id] : []));
    // Before that stands what was still on its way when the line broke.
    sent = all.slice(all.lastIndexOf(authenticate));
    return sent.includes(clientReady);
  });
  if (new Set(sent).size < sent.length) throw new Error(`something was asked for twice: ${sent}`);
  return sent;
}

function onlyPlayer(): Player {
  const [player] = World.instance.online;
  if (!player) throw new Error("nobody is in the game");
  return player;
}

/** Nobody has stayed from the time before the cut, and the role fights on. */
async function goesOn(client: Client): Promise<void> {
  await client.clock.letGo();
  await client.seeField();
  const player = onlyPlayer();
  await seeAll(client, player, FIELD);
  const { exp, level } = growth(player);
  await until("more experience", () => growth(player).exp !== exp || growth(player).level !== level);
}

/** A player who loses the line comes back by himself; nothing is doubled then and nothing is missing. */
export default async function connection(bench: Bench): Promise<void> {
  const client = await bench.client(SMALL);
  await client.open();
  await client.tap("DetailUI.closeAnnouncementBtn");
  await client.typeAccount("traveller");
  await client.tap("LoginUI.seleIcon");
  await client.enterGame(false);
  await client.seeField();

  await cut(client);
  const first = await requests(client);
  for (let i = 2; i <= CUTS; i++) await cut(client);
  const last = await requests(client);
  if (`${last}` !== `${first}`) throw new Error(`asked after the first cut: ${first}; after the last: ${last}`);
  await goesOn(client);

  await client.forget();
  await bench.stopServer();
  await client.clock.hurryThrough(OUTAGE_MS);
  await client.seeText("正在");
  await bench.startServer();
  await comeBack(client);
  await goesOn(client);
  if ((await client.messages(createRole)).length > 0) throw new Error("the role was not found again");
  const errors = client.errors.filter((error) => !EXPECTED.test(error));
  if (errors.length > 0) throw new Error(errors.join("\n"));
}
