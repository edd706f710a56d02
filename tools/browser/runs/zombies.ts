import { passedLevels } from "../../../server/features/miniGame";
import { opening } from "../../../server/features/player";
import { World } from "../../../server/game/World";
import type { GameHandle } from "../../../src/boot/handle";
import { ZOMBIES } from "../../../src/modules/miniGame/games";
import { type Bench, type Client, SMALL } from "../client";
import type { SharedTime } from "../SharedTime";

/** A new player begins in the alley of the dead: he skips the talk, takes the first of all that is offered, and wins. */
export default async function zombies(bench: Bench): Promise<void> {
  opening.kind = 2;
  const client = await bench.client(SMALL);
  await client.open();
  await client.enterGame();
  await client.tap("StoryPanel.skipTxt");
  await bench.time.hold(client.page);
  try {
    await play(client, bench.time);
  } finally {
    bench.time.release();
  }
  if (client.errors.length > 0) throw new Error(client.errors.join("\n"));
}

async function play({ page }: Client, time: SharedTime): Promise<void> {
  /** Where something stands that he taps as soon as it is there. */
  const tapIfThere = async (name: string): Promise<boolean> => {
    const rect = await page.evaluate((what) => (globalThis as unknown as { game: GameHandle }).game.rect(what), name);
    if (!rect) return false;
    await page.mouse.click(rect.x + rect.width / 2, rect.y + rect.height / 2);
    await time.pass(200);
    return true;
  };
  await time.until("the end of the run", async () => {
    await tapIfThere("ZombieBuffLine#0");
    return tapIfThere("MiniGameResultWinDlg.okBtn");
  });
  const player = World.instance.online.at(-1);
  await time.until("the server to know of the victory", () => !!player && passedLevels(player, ZOMBIES) === 1);
}
