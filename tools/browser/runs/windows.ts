/*
 * Goes through windows in one browser session: a button tapped many times, ways from one panel to
 * the next, an id without a panel, and pictures that fail to load. A panel is closed and seen to
 * be gone before the next step taps what lay beneath it. The last two cases cause errors on
 * purpose, so the end demands the one about the unknown panel and tolerates those about the
 * pictures.
 */
import type { GameHandle } from "../../../src/boot/handle";
import { claimLoginReward } from "../../../src/modules/main/messages";
import { type Bench, type Client, SMALL } from "../client";
import { until } from "../until";

const PREVIEWS = 256;
const REAL_NAME = 364;
const UNKNOWN = "不存在的面板：777777";
const TAPS = 100;

/** A panel keeps taps from what lies below until it has gone. */
async function close(client: Client, panel: string): Promise<void> {
  await client.tap(`${panel}.closeBtn`);
  // The name comes in as an argument, because the function runs in the page and can't see the
  // variables around it.
  const isGone = (name: string): boolean => !(globalThis as unknown as { game: GameHandle }).game.rect(name);
  await until(`the end of ${panel}`, () => client.page.evaluate(isGone, panel));
}

/** Windows open once however often one taps, lead on and back, and do without pictures that don't come. */
export default async function windows(bench: Bench): Promise<void> {
  const client = await bench.client(SMALL);
  const { page } = client;
  await client.open();
  await client.enterGame();
  await client.seeText("角色");

  const button = await page.evaluate(() => (globalThis as unknown as { game: GameHandle }).game.textRect("角色"));
  if (!button) throw new Error("there is no way to the player's role");
  const [x, y] = [button.x + button.width / 2, button.y + button.height / 2];
  // The point was worked out once, so the clicks go on hitting the same spot after the panel has
  // opened. They are sent without waiting for one another, and a single close further down must
  // suffice.
  await Promise.all(Array.from({ length: TAPS }, () => page.mouse.click(x, y)));
  // The gift comes into sight little by little.
  await until("the day's gift", async () => {
    // Asked before each tap, so tapping ends as soon as the claim is among the messages.
    if ((await client.messages(claimLoginReward)).length > 0) return true;
    await client.tap("CompActivityDailyAwardUI.btnReward");
    return false;
  });
  await close(client, "PlayerPanel");

  await client.tapText("背包");
  await client.seeText("容量");
  await client.tapText("回收");
  await close(client, "SmeltPanel");

  await client.openWindow(777777);
  // The block has to stand before the window opens, or its pictures could arrive first.
  await page.route(/real_name\./, (route) => route.abort());
  await client.openWindow(REAL_NAME);
  await client.seeText("实名");
  await client.openWindow(PREVIEWS);
  await client.seeText("功能预告");
  if (!client.errors.some((error) => error.includes(UNKNOWN)))
    throw new Error("nobody hears of a window that isn't there");
  const errors = client.errors.filter((error) => !/real_name|ERR_FAILED/.test(error) && !error.includes(UNKNOWN));
  if (errors.length > 0) throw new Error(errors.join("\n"));
}
