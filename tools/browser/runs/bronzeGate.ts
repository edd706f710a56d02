import { passedLevels } from "../../../server/features/miniGame";
import { opening } from "../../../server/features/player";
import { World } from "../../../server/game/World";
import { BRONZE_GATE } from "../../../src/modules/miniGame/games";
import type { Bench } from "../client";
import { until } from "../until";

/** A new player begins behind the bronze gate: he taps whom he can beat, until he has won, and then sees the world. */
export default async function bronzeGate(bench: Bench): Promise<void> {
  opening.kind = 1;
  const client = await bench.client();
  await client.open();
  await client.enterGame();
  for (const [number, then] of [
    ["3", "8"],
    ["7", "15"],
  ] as const) {
    await client.tapText(number);
    await until(`the hero to have ${then}`, async () => (await client.texts()).includes(then));
  }
  await client.tapText("14");
  await client.tap("QtmResultWinDlg.okBtn");
  const player = World.instance.online.at(-1);
  await until("the server to know of the victory", () => !!player && passedLevels(player, BRONZE_GATE) === 1);
  await client.seeField();
  if (client.errors.length > 0) throw new Error(client.errors.join("\n"));
}
