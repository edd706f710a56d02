import { countOf, give } from "../../../server/features/bag";
import { mailsOf } from "../../../server/features/mail";
import { growth } from "../../../server/features/player";
import { clock } from "../../../server/game/clock";
import type { Player } from "../../../server/game/Player";
import { World } from "../../../server/game/World";
import { drawShown } from "../../../src/modules/activity_common/messages";
import { type Bench, type Client, SMALL } from "../client";
import { until } from "../until";

const [TASKS, DRAW, PACKS, EXCHANGE] = [902201, 902202, 902204, 902206];
/** What a role of that level could wake, and what was drawn, lie over everything else. */
const [NEW_LOOK, GAINS] = [252, 315];
const NAME = "寻访";
const [TOKEN, BADGE] = [18242201, 18242206];
/** The fair is open by then, and a task asks for it. */
const REACHED = 20;
/** Tokens of that task, and how many draws a place in the ranking asks for. */
const [PAID, RANKED] = [8, 10];
const WEEK_MS = 7 * 86_400_000;
const [OF_RANKING, SERVER] = [2, 3];

function only(): Player {
  const [player] = World.instance.online;
  if (!player) throw new Error("nobody is in the game");
  return player;
}

const letters = (): number =>
  mailsOf(only()).filter(([, , , , , , , , , template, params]) => template === OF_RANKING && params.includes("寻宝"))
    .length;

async function restart(bench: Bench, later = 0): Promise<void> {
  await bench.stopServer();
  const { now } = clock;
  clock.now = () => now() + later;
  await bench.startServer();
  await until("the player is back", () => World.instance.online.length > 0);
}

async function show(client: Client, window: number): Promise<void> {
  await client.openWindow(window);
  await client.closeWindow(NEW_LOOK);
}

/** From a task to its token, a draw and the exchange; a week later the ranking has paid, once. */
export default async function festival(bench: Bench): Promise<void> {
  const role = World.instance.store.create({ account: NAME, serverId: SERVER, name: NAME, sex: 1 });
  growth(World.instance.take(role)).level = REACHED;
  const client = await bench.client(SMALL, NAME);
  await client.open();
  await client.enterGame();
  await client.seeText("前往激活");
  await show(client, TASKS);
  await client.tapText("累计任务");
  await client.tapText("领取");
  await until("the task has paid", () => countOf(only(), TOKEN) === PAID);

  give(only(), [[TOKEN, RANKED - PAID]], 0);
  await show(client, DRAW);
  await client.tapText(`寻宝${RANKED}次`);
  await client.meet(drawShown);
  // Once the light has stopped, what was won lies over the page.
  await client.seeText("点击空白区域关闭");
  await client.closeWindow(GAINS);
  await show(client, PACKS);
  await client.tapText("领取");
  await until("the free pack has come", () => countOf(only(), BADGE) > RANKED);
  const badges = countOf(only(), BADGE);
  await show(client, EXCHANGE);
  await client.tapText("兑换");
  await client.tap("ActivityCommonCarnivalBuyAlert.btnBuy");
  await until("badges are spent", () => countOf(only(), BADGE) < badges);

  for (const later of [WEEK_MS, 0]) {
    await restart(bench, later);
    if (letters() !== 1) throw new Error(`${letters()} letters of the ranking came, not one`);
  }
}
