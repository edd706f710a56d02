import { earn } from "../../server/features/purse";
import { EXPERIENCE } from "../../src/modules/player/currencies";
import { keepTo } from "../browser/measure";
import { GameInPage } from "./world/GameInPage";

/** Brings the player as far as every button needs. */
const MUCH = 1_000_000;
const SILENT = 0;
const SETTLE_MS = 5000;
const MOST_MS = 2;

// What the main screen costs a frame while nothing changes on it, beside the world alone.
export default async function mainScreen(): Promise<void> {
  const game = await GameInPage.open();
  try {
    earn(game.player, [[EXPERIENCE, MUCH]], SILENT);
    const { page } = game.client;
    await page.waitForTimeout(SETTLE_MS);
    const { full, bare } = await page.evaluate(async (path) => {
      const { default: measure } = (await import(path)) as typeof import("./pages/mainScreen");
      return measure();
    }, "/tools/bench/pages/mainScreen.ts");
    console.log(`a frame with the main screen ${full.toFixed(2)} ms, the world alone ${bare.toFixed(2)} ms`);
    keepTo(MOST_MS, "ms", "the main screen costs", full - bare);
  } finally {
    await game.close();
  }
}
