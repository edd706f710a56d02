import { countOf } from "../../../server/features/bag";
import { luck } from "../../../server/features/lottery";
import type { Player } from "../../../server/game/Player";
import { World } from "../../../server/game/World";
import { TreasureCfg } from "../../../src/modules/config/TreasureCfg";
import { authenticated } from "../../../src/modules/login/messages";
import { hunted } from "../../../src/modules/treasure/messages";
import { type Bench, SMALL } from "../client";
import { until } from "../until";

const WINDOW = 93;
const KEY = 18242501;
const TEN = 10;
/** The browser's own word on a line that breaks. */
const EXPECTED = /ERR_CONNECTION|channel not connect/;

/** The last prize of the pool, so that it can be counted. */
const prize = () => TreasureCfg.instance.getPool(0).at(-1);

/** A hunt takes its keys once and brings all that it has found, also when the line breaks while it draws. */
export default async function hunts(bench: Bench): Promise<void> {
  const client = await bench.client(SMALL, "veteran");
  await client.open();
  await client.enterGame();
  const player = World.instance.online.at(-1) as Player;
  const { itemId = 0, count = 0 } = prize() ?? {};
  const held = (): readonly [keys: number, prizes: number] => [countOf(player, KEY), countOf(player, itemId)];
  const before = held();
  const drawn = async (draws: number): Promise<void> => {
    await until(`${draws} draws`, () => countOf(player, KEY) !== before[0] - draws + TEN);
    const now = `${held()}`;
    // A gift stands in the place of the very first find.
    const due = `${[before[0] - draws, before[1] + (draws - 1) * count]}`;
    if (now !== due) throw new Error(`keys and prizes are ${now}, not ${due}`);
  };

  luck.roll = () => 0.9999;
  await client.openWindow(WINDOW);
  await client.tap("TreasurePanel.tenBtn");
  await client.meet(hunted);
  await drawn(TEN);
  await client.seeText("寻宝所得");

  await client.closeWindow(94);
  luck.roll = () => {
    player.session?.drop();
    return 0.9999;
  };
  await client.forget();
  let told = 0;
  await until("ten more draws", async () => {
    if (countOf(player, KEY) < before[0] - TEN) return true;
    // What the first ones have brought may still lie over the page and take the tap.
    if (Date.now() - told > 5000) {
      told = Date.now();
      await client.tap("TreasurePanel.tenBtn");
    }
    return false;
  });
  await drawn(2 * TEN);
  luck.roll = Math.random;
  await client.meet(authenticated);
  // The client has heard of it all: the page says what is left.
  await client.openWindow(WINDOW);
  await client.seeText(`${before[0] - 2 * TEN}/${TEN}`);

  const errors = client.errors.filter((error) => !EXPECTED.test(error));
  if (errors.length > 0) throw new Error(errors.join("\n"));
}
