/*
 * Drives a browser through two purchases while reading and changing the server's state directly,
 * since World lives in the same process. The role is created, raised and led through its gates
 * before the page logs in under the same account name, so the page finds it ready. The first
 * purchase must go through and bring gift and level. The second is overtaken by a purchase made on
 * the server while the page still shows its offer, so the page's own request has to be refused.
 */
import { countOf } from "../../../server/features/bag";
import { passGate } from "../../../server/features/gates";
import { growth } from "../../../server/features/player";
import { paid, timesBought } from "../../../server/features/recharge";
import { vipLevel } from "../../../server/features/vip";
import { World } from "../../../server/game/World";
import type { GameHandle } from "../../../src/boot/handle";
import { DataCfg } from "../../../src/modules/config/DataCfg";
import { type Bench, type Client, SMALL } from "../client";
import { until } from "../until";

const NAME = "聚宝";
const SERVER = 3;
const [LEVEL, GATES] = [20, 18];
const [FIRST_PAY, SVIP, PACKS] = [118, 104, 902101];
const NEW_LOOK = 92;
const [FIRST_PRODUCT, PACK] = [110, 2171];

/** News of what has opened lies over the main screen. */
async function clearScreen(client: Client): Promise<void> {
  // This function is evaluated in the page and can't reach this module's constants, which is why
  // the window ids stand here as plain numbers. It closes them anew on each poll, because one may
  // open after an earlier pass.
  const isFree = (): boolean => {
    const { game } = globalThis as unknown as { game: GameHandle };
    for (const window of [252, 257, 92, 363, 3200]) game.close?.(window);
    return !!game.rect("FirstPayEntry.firstPayBtn");
  };
  await until("the offer of the first payment", () => client.page.evaluate(isFree));
}

/** The first payment brings its gift and a level that everybody sees, and nothing is paid that can't be had any more. */
export default async function payment(bench: Bench): Promise<void> {
  const role = World.instance.store.create({ account: NAME, serverId: SERVER, name: NAME, sex: 1 });
  const payer = World.instance.take(role);
  growth(payer).level = LEVEL;
  for (let gate = 0; gate < GATES; gate++) passGate(payer);
  const client = await bench.client(SMALL, NAME);
  await client.open();
  await client.enterGame();
  await client.seeField();
  await clearScreen(client);

  await client.tap("FirstPayEntry.firstPayBtn");
  await client.tap("FirstPayPanel.sureBtn");
  await client.seeText("不收取任何真实费用");
  await client.tap("LocalStoreAlert.okBtn");
  // The tap only sets the payment going. The server's count shows that it has arrived, before the
  // page is asked for the gift.
  await until("the payment", () => timesBought(payer, FIRST_PRODUCT) === 1);
  await client.seeText("点击领取");
  await client.tap("FirstPayPanel.sureBtn");
  // The gift's id is the first number in the first entry of dayOne, so the check follows the
  // config table instead of a fixed item.
  const [gift = 0] = DataCfg.getCfgById("first_pay", 1)?.dayOne[0] ?? [];
  await until("the gift", () => countOf(payer, gift) === 1);
  if (vipLevel(payer) !== 1) throw new Error("the level hasn't risen");
  // The gift's look is shown by itself.
  await client.seeText("激活属性");
  await client.closeWindow(NEW_LOOK);
  await client.closeWindow(FIRST_PAY);
  await client.openWindow(SVIP);
  await client.seeText("SVIP1专属礼包");

  await client.openWindow(PACKS);
  await client.tapText("每日特惠");
  await client.tapText("6元");
  await client.seeText("新秀礼包");
  // Bought elsewhere meanwhile.
  paid(payer, PACK);
  // This confirmation was opened while the pack could still be had. The count is now at 1, so the
  // tap must end in the message about the limit and leave the count as it is.
  await client.tap("LocalStoreAlert.okBtn");
  await client.seeText("已达限购次数");
  if (timesBought(payer, PACK) !== 1) throw new Error("a pack was paid twice");
  // The browser itself tells of the refused payment.
  const errors = client.errors.filter((error) => !error.includes("/local/pay"));
  if (errors.length > 0) throw new Error(errors.join("\n"));
}
