/*
 * Claims the gift of a letter through the client and compares the role's ingots on the server
 * before and after. Then the server restarts, the page reloads, and the same letter must open
 * without offering its gift again.
 */
import { growth } from "../../../server/features/player";
import { World } from "../../../server/game/World";
import { mailTaken } from "../../../src/modules/email/messages";
import { type Bench, type Client, SMALL } from "../client";
import { until } from "../until";

const MAILS = 20;
const LETTER = "九门来信";
const GIFT = 20;

async function read(client: Client): Promise<void> {
  await client.openWindow(MAILS);
  await client.tapText(LETTER);
}

function ingots(): number {
  // Takes whoever is first online, so this run counts on its player being alone.
  const [player] = World.instance.online;
  if (!player) throw new Error("nobody is in the game");
  return growth(player).boundIngot;
}

/** What lies in a mail comes once, however often the player taps, and after the server has begun anew. */
export default async function mail(bench: Bench): Promise<void> {
  const client = await bench.client(SMALL);
  await client.open();
  await client.enterGame();
  const before = ingots();
  await read(client);
  await client.tap("EmailDetailUI.getBtn");
  await client.meet(mailTaken);
  // The difference must match exactly: from 100 ingots, 120 passes, while 140 after a double
  // payment fails.
  if (ingots() - before !== GIFT) throw new Error(`${ingots() - before} ingots came, not ${GIFT}`);

  await bench.stopServer();
  await bench.startServer();
  await until("the player is back", () => World.instance.online.length > 0);
  await client.page.reload();
  await client.enterGame(false);
  await read(client);
  // Waits for the letter's text first; otherwise the button could be missing merely because
  // nothing has opened yet.
  await client.seeText("见字如晤");
  if ((await client.texts()).includes("领取")) throw new Error("the gift is offered again");
}
