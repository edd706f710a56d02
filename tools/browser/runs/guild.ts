import { give } from "../../../server/features/bag";
import { passGate } from "../../../server/features/gates";
import { guilds } from "../../../server/features/guilds";
import { onceOnly } from "../../../server/features/loginRewards";
import { growth } from "../../../server/features/player";
import { World } from "../../../server/game/World";
import { applied, created } from "../../../src/modules/jiazu/messages";
import { FOUNDING_TOKEN } from "../../../src/modules/jiazu/params";
import { type Bench, type Client, SMALL } from "../client";
import { until } from "../until";

const [LIST, APPLICATIONS, HALL, GUILD_CHAT] = [2432, 901801, 2431, 276];
const SERVER = 3;
const LOGIN_GIFTS = [5700, 5701];
/** Far enough for guilds. */
const [LEVEL, GATES] = [36, 28];
const NAME = "听雪楼";
const MOTTO = "同门同心";

async function enter(bench: Bench, name: string): Promise<Client> {
  const role = World.instance.store.create({ account: name, serverId: SERVER, name, sex: 1 });
  const player = World.instance.take(role);
  growth(player).level = LEVEL;
  for (let i = 0; i < GATES; i++) passGate(player);
  give(player, [[FOUNDING_TOKEN, 1]], 0);
  // Its dialog would lie over the guilds.
  for (const gift of LOGIN_GIFTS) onceOnly.take(player, gift);
  const client = await bench.client(SMALL, name);
  await client.open();
  await client.enterGame();
  return client;
}

/** One founds a guild and lets the other in. Both wear its name and talk, and all is there after a restart. */
export default async function guild(bench: Bench): Promise<void> {
  const [leader, member] = await Promise.all([enter(bench, "听雪"), enter(bench, "问渠")]);
  // Else one of them would take in who asks all.
  for (const other of guilds.on(SERVER)) other.approves = false;
  await leader.openWindow(LIST);
  await leader.tap("JiazuListPanel.btn_create");
  await leader.tap("JiazuCreateAlert.ti_name");
  await leader.page.keyboard.type(NAME);
  await leader.tap("JiazuCreateAlert.btn_create");
  await leader.meet(created);

  await member.openWindow(LIST);
  await member.tap("JiazuListPanel.btn_shenqing");
  await member.meet(applied);
  await leader.openWindow(APPLICATIONS);
  await leader.tap("JiazuShenpiItem.btn_tongguo");
  // Whoever is let in is led to the guild's own page; what opens before would lie under it.
  await member.seeText(MOTTO);
  await leader.closeWindow(APPLICATIONS);
  await talk(leader, member);
  // Afterwards they miss the server for a while.
  const errors = [...leader.errors, ...member.errors];
  if (errors.length > 0) throw new Error(errors.join("\n"));

  await bench.stopServer();
  await bench.startServer();
  await until("both are back", () => World.instance.online.length > 1);
  for (const [client, other] of [
    [leader, "问渠"],
    [member, "听雪"],
  ] as const) {
    await client.page.reload();
    await client.enterGame(false);
    await client.seeField();
    // No window is open: it stands over his head.
    await client.seeText(NAME);
    await client.openWindow(HALL);
    await client.seeText(other);
  }
}

async function talk(leader: Client, member: Client): Promise<void> {
  await Promise.all([leader.openWindow(GUILD_CHAT), member.openWindow(GUILD_CHAT)]);
  for (const [speaker, listener, words] of [
    [leader, member, "今夜围猎"],
    [member, leader, "必到"],
  ] as const) {
    await speaker.tap("ChatJiuzhouPanel.inputTxt");
    await speaker.page.keyboard.type(words);
    await speaker.tap("ChatJiuzhouPanel.sendBtn");
    await listener.seeText(words);
  }
}
