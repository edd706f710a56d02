import { World } from "../../../server/game/World";
import { authenticate, authenticated, createRole } from "../../../src/modules/login/messages";
import type { Bench, Client } from "../client";
import { until } from "../until";

const CUTS = 20;
const OUTAGE_MS = 15_000;

const successes = async (client: Client): Promise<number> =>
  (await client.messages(authenticated)).filter(({ body }) => body?.[0] === 0).length;

/** A player who loses the line comes back by himself, and nothing of his login is doubled. */
export default async function connection(bench: Bench): Promise<void> {
  const client = await bench.client();
  await client.open();
  await client.tap("DetailUI.closeAnnouncementBtn");
  await client.typeAccount("traveller");
  await client.tap("LoginUI.seleIcon");
  await client.enterGame(false);

  for (let cut = 0; cut < CUTS; cut++) {
    const before = await successes(client);
    for (const player of World.instance.online) player.session?.drop();
    await until(`login after cut ${cut + 1}`, async () => (await successes(client)) > before);
  }
  const [asked, answered] = [await client.messages(authenticate), await successes(client)];
  if (asked.length !== CUTS + 1 || answered !== CUTS) {
    throw new Error(`${asked.length} logins were asked for and ${answered} answered after ${CUTS} cuts`);
  }

  const before = await successes(client);
  await bench.stopServer();
  await client.seeText("正在");
  await new Promise((later) => setTimeout(later, OUTAGE_MS));
  await bench.startServer();
  await until("login after the outage", async () => (await successes(client)) > before);
  if ((await client.messages(createRole)).length !== 1) throw new Error("the role was not found again");
}
