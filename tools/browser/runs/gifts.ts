/*
 * Plays two days of a role that is prepared directly on the server, which runs in the same process
 * as this code. On the first day the client claims its gifts, orders the halo and joins the fights
 * of a trial; then the server's clock is moved on by a day and the gifts are claimed again. Taps
 * go through the client, while their results are mostly read from the server's own player.
 */
import { passGate } from "../../../server/features/gates";
import { onceOnly } from "../../../server/features/loginRewards";
import { isMerged } from "../../../server/features/mergedFights";
import { growth } from "../../../server/features/player";
import { timesBought } from "../../../server/features/recharge";
import { clock } from "../../../server/game/clock";
import { World } from "../../../server/game/World";
import type { GameHandle } from "../../../src/boot/handle";
import { onlineGiftClaimed } from "../../../src/modules/onlineGift/messages";
import { sevenDayClaimed } from "../../../src/modules/seven_day/messages";
import { type Bench, type Client, SMALL } from "../client";
import { until } from "../until";

const NAME = "拾遗";
const SERVER = 3;
const [LEVEL, GATES] = [26, 22];
const LOGIN_GIFTS = [5700, 5701];
const DAY = 86_400_000;
const [SEVEN_DAYS, STAYING, HALO, GOLD_TRIAL] = [902305, 261, 2606, 901117];
/** What the second day brings is shown over everything else. */
const NEW_LOOK = 252;
/** What a new day tells by itself, over whatever is open. */
const NEWS = [NEW_LOOK, 257, 363, 3200];
const ORDER = "LocalStoreAlert.okBtn";
/** Drawing without a GPU, an answer takes its time to show. */
const ANSWER_MS = 4000;
const GOLD_SCENE = 5;
const [HALO_OFFER, CHEAP_HALO] = [2304, 2305];

const hasRect = (name: string): boolean => !!(globalThis as unknown as { game: GameHandle }).game.rect(name);

async function claimGifts(client: Client, bringsLook = false): Promise<void> {
  // The second day waits for the same messages as the first, so those already received must not
  // count.
  await client.forget();
  await client.openWindow(SEVEN_DAYS);
  await client.tap("SevenDayGiftPanel.getBtn");
  await client.meet(sevenDayClaimed);
  if (bringsLook) {
    await client.seeText("前往激活");
    await client.closeWindow(NEW_LOOK);
  }
  await client.openWindow(STAYING);
  await client.tapText("领取");
  await client.meet(onlineGiftClaimed);
  await client.closeWindow(STAYING);
}

/** Gifts for coming and for staying come with each day, and the halo merges the fights of a trial. */
export default async function gifts(bench: Bench): Promise<void> {
  const role = World.instance.store.create({ account: NAME, serverId: SERVER, name: NAME, sex: 1 });
  const player = World.instance.take(role);
  growth(player).level = LEVEL;
  for (let gate = 0; gate < GATES; gate++) passGate(player);
  for (const gift of LOGIN_GIFTS) onceOnly.take(player, gift);
  // Sets the time stayed instead of waiting for it. Without an online gift part, the value would
  // go into a throwaway object, so this is called only once the player is in the game.
  const stay = (): void => void Object.assign(player.role.parts.onlineGift ?? {}, { seconds: 599 });
  const client = await bench.client(SMALL, NAME);
  await client.open();
  await client.enterGame();
  await client.seeField();

  stay();
  await claimGifts(client);
  await client.openWindow(HALO);
  await until("the order", async () => {
    // Looked for before anything is tapped, so an answer that came during the last wait ends the
    // loop without a further order.
    if (await client.page.evaluate(hasRect, ORDER)) return true;
    for (const window of NEWS) await client.closeWindow(window);
    await client.tap("GuangHuanPrivilegePanel.btnPay");
    await client.page.waitForTimeout(ANSWER_MS);
    return false;
  });
  await client.tap(ORDER);
  // Either offer will do, but the sum must be exactly one: a halo bought twice gives 2 and never
  // passes.
  await until("the halo", () => timesBought(player, HALO_OFFER) + timesBought(player, CHEAP_HALO) === 1);
  await client.openWindow(GOLD_TRIAL);
  await client.tap("LilianGoldDupPanel.btnJoinNum");
  await until("merged fights", () => isMerged(player, GOLD_SCENE));

  // The next day.
  const now = clock.now;
  // The old function is kept and called inside the new one, so time runs on as before, only
  // 86,400,000 ms ahead.
  clock.now = () => now() + DAY;
  const claimed = (): number => (player.role.parts.onlineGift as { claimed: number[] }).claimed.length;
  // The emptied list shows that the server has taken up the new day; the time stayed is set only
  // after that.
  await until("the next day", () => claimed() === 0);
  stay();
  await claimGifts(client, true);
  if (client.errors.length > 0) throw new Error(client.errors.join("\n"));
}
