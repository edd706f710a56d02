import { passGate } from "../../../server/features/gates";
import { growth } from "../../../server/features/player";
import { World } from "../../../server/game/World";
import { type Bench, type Client, SMALL } from "../client";

const WORLD_CHAT = 147;
const SERVER = 3;
/** Far enough to write what one likes. */
const [LEVEL, GATES] = [20, 8];

/** A player who has come some way before he is seen here. */
async function enter(bench: Bench, name: string): Promise<Client> {
  const role = World.instance.store.create({ account: name, serverId: SERVER, name, sex: 1 });
  const player = World.instance.take(role);
  growth(player).level = LEVEL;
  for (let i = 0; i < GATES; i++) passGate(player);
  const client = await bench.client(SMALL, name);
  await client.open();
  await client.enterGame();
  return client;
}

async function say(client: Client, text: string): Promise<void> {
  await client.tap("ChatJiuzhouPanel.inputTxt");
  await client.page.keyboard.type(text);
  await client.tap("ChatJiuzhouPanel.sendBtn");
}

/** Two players talk; what they type stays what it is. One looks at who the other is. */
export default async function chat(bench: Bench): Promise<void> {
  const [asking, answering] = await Promise.all([enter(bench, "听雪"), enter(bench, "问渠")]);
  await asking.openWindow(WORLD_CHAT);
  await say(asking, "<b>下墓</b>");
  await answering.seeText("<b>下墓</b>");
  await answering.openWindow(WORLD_CHAT);
  await answering.tap("ChatMessageItem.head");
  await answering.tap("CompPlayerOpr.btnShowInfo");
  await answering.seeText("战力榜");
  await answering.tap("OtherPlayerInfoAlert.closeBtn");
  await say(answering, "同去");
  await asking.seeText("同去");
  const errors = [...asking.errors, ...answering.errors];
  if (errors.length > 0) throw new Error(errors.join("\n"));
}
