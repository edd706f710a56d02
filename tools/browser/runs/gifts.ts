import { passGate } from "../../../server/features/gates";
import { onceOnly } from "../../../server/features/loginRewards";
import { growth } from "../../../server/features/player";
import { clock } from "../../../server/game/clock";
import { World } from "../../../server/game/World";
import { onlineGiftClaimed } from "../../../src/modules/onlineGift/messages";
import { sevenDayClaimed } from "../../../src/modules/seven_day/messages";
import { type Bench, type Client, SMALL } from "../client";
import { until } from "../until";

const NAME = "拾遗";
const SERVER = 3;
const [LEVEL, GATES] = [26, 22];
const FIRST_LOGIN = 5701;
const DAY = 86_400_000;
const [SEVEN_DAYS, STAYING] = [902305, 261];
/** What the second day brings is shown over everything else. */
const NEW_LOOK = 252;

async function claimGifts(client: Client, bringsLook = false): Promise<void> {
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

/** Gifts for coming and for staying come with each day. */
export default async function gifts(bench: Bench): Promise<void> {
  const role = World.instance.store.create({ account: NAME, serverId: SERVER, name: NAME, sex: 1 });
  const player = World.instance.take(role);
  growth(player).level = LEVEL;
  for (let gate = 0; gate < GATES; gate++) passGate(player);
  onceOnly.take(player, FIRST_LOGIN);
  const stay = (): void => void Object.assign(player.role.parts.onlineGift ?? {}, { seconds: 599 });
  const client = await bench.client(SMALL, NAME);
  await client.open();
  await client.enterGame();
  await client.seeField();

  stay();
  await claimGifts(client);
  // The next day.
  const now = clock.now;
  clock.now = () => now() + DAY;
  const claimed = (): number => (player.role.parts.onlineGift as { claimed: number[] }).claimed.length;
  await until("the next day", () => claimed() === 0);
  stay();
  await claimGifts(client, true);
}
