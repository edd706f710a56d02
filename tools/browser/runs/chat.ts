import { passGate } from "../../../server/features/gates";
import { onceOnly } from "../../../server/features/loginRewards";
import { growth } from "../../../server/features/player";
import { World } from "../../../server/game/World";
import { newCouple, proposed, selfPublished } from "../../../src/modules/marriage/messages";
import { type Bench, type Client, SMALL } from "../client";

const [WORLD_CHAT, PUBLISH, SEEKERS, COUPLE] = [147, 2501, 2471, 901703];
const TAGS = ["温柔体贴", "倒斗高手", "一心一意"];
const SERVER = 3;
const LOGIN_GIFTS = [5700, 5701];
/** Far enough to write what one likes, and to look for a partner. */
const [LEVEL, GATES] = [24, 8];

/** A player who has come some way before he is seen here. */
async function enter(bench: Bench, name: string): Promise<Client> {
  const role = World.instance.store.create({ account: name, serverId: SERVER, name, sex: 1 });
  const player = World.instance.take(role);
  growth(player).level = LEVEL;
  for (let i = 0; i < GATES; i++) passGate(player);
  // Its dialog would lie over the chat.
  for (const gift of LOGIN_GIFTS) onceOnly.take(player, gift);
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

/** One tells what he is like, the other proposes, and he says yes. */
async function marry(asking: Client, answering: Client): Promise<void> {
  await answering.openWindow(PUBLISH);
  for (const tag of TAGS) await answering.tapText(tag);
  await answering.tap("MarriagePublishAlert.btnPub");
  await answering.meet(selfPublished);
  await asking.openWindow(SEEKERS);
  // Who has a screen stands before the sample people.
  await asking.tap("MarriageLogItem#0.applyBtn");
  await asking.meet(proposed);
  await answering.openWindow(SEEKERS);
  await answering.tap("MarriageListAlert.btnLogList");
  await answering.tap("MarriageLogItem.agreeImg");
  await Promise.all([asking.meet(newCouple), answering.meet(newCouple)]);
}

async function seePartner(client: Client, name: string): Promise<void> {
  await client.page.reload();
  await client.enterGame(false);
  await client.openWindow(COUPLE);
  await client.seeText(name);
}

/** Two players talk; what they type stays what it is. One looks at who the other is, and they become a couple. */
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
  await marry(asking, answering);
  await Promise.all([seePartner(asking, "问渠"), seePartner(answering, "听雪")]);
  const errors = [...asking.errors, ...answering.errors];
  if (errors.length > 0) throw new Error(errors.join("\n"));
}
