import { countOf, give } from "../../../server/features/bag";
import { mailsOf } from "../../../server/features/mail";
import { growth } from "../../../server/features/player";
import { clock } from "../../../server/game/clock";
import { weeks } from "../../../server/game/periods";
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
/** Tokens of that task, and how many are drawn for at once. */
const [PAID, AT_ONCE] = [8, 10];
const SERVER = 3;
/** What its ranking counts, as the letter says. */
const RANKED = "寻宝";
const A_MOMENT = 3000;

async function show(client: Client, window: number): Promise<void> {
  await client.openWindow(window);
  await client.closeWindow(NEW_LOOK);
}

/**
 * From a task to its token, from the token to a draw, on to what the fair gives for nothing and for its badges; and when
 * the week is over, one letter for the place in its ranking.
 */
export default async function festival(bench: Bench): Promise<void> {
  const role = World.instance.store.create({ account: NAME, serverId: SERVER, name: NAME, sex: 1 });
  const visitor = World.instance.take(role);
  growth(visitor).level = REACHED;
  const client = await bench.client(SMALL, NAME);
  await client.open();
  await client.enterGame();
  await client.seeText("前往激活");
  await show(client, TASKS);
  await client.tapText("累计任务");
  await client.tapText("领取");
  await until("the task has paid", () => countOf(visitor, TOKEN) === PAID);

  give(visitor, [[TOKEN, AT_ONCE - PAID]], 0);
  await show(client, DRAW);
  await client.tapText(`寻宝${AT_ONCE}次`);
  await client.meet(drawShown);
  // Once the light has stopped, what was won lies over the page.
  await client.seeText("点击空白区域关闭");
  await client.closeWindow(GAINS);
  await show(client, PACKS);
  await client.tapText("领取");
  await until("the free pack has come", () => countOf(visitor, BADGE) > AT_ONCE);

  const badges = countOf(visitor, BADGE);
  await show(client, EXCHANGE);
  await client.tap("ClaimRow#0.btn");
  await client.tap("ActivityCommonCarnivalBuyAlert.btnBuy");
  await until("the badges are exchanged", () => countOf(visitor, BADGE) < badges);

  const letters = (): number => mailsOf(visitor).filter((mail) => mail[10].includes(RANKED)).length;
  bench.time.leap(weeks().end - clock.now());
  await until("the letter of the ranking", () => letters() > 0);
  await new Promise((done) => setTimeout(done, A_MOMENT));
  if (letters() !== 1) throw new Error(`the ranking has written ${letters()} letters`);
}
