/*
 * Measures the frames of the alley when it is full, then how fast the dead come and how many shots
 * hit at several frame rates. The work in the browser is done by the module at PAGE; the code here
 * enters the scene, waits and prints. The dead have to be gathered before anything is measured.
 */
import { enterScene } from "../../server/features/scene";
import { ZOMBIES } from "../../src/modules/miniGame/games";
import { compare } from "./world/crowd";
import { GameInPage } from "./world/GameInPage";

const PAGE = "/tools/bench/pages/zombies.ts";
const [ALLEY, LAST_LEVEL, DEAD, SHOTS] = [2361, 5, 40, 24];
const WAY_MS = 8000;
const RATES = [12, 60, 120];

/** The alley at its fullest: as many of the dead as the last level brings at once, and shots at all of them. */
export default async function zombies(): Promise<void> {
  const game = await GameInPage.open();
  // The function runs inside the page and sees no constants from here, so path, name and count go
  // along as arguments.
  const run = (name: "gather" | "shoot", count: number): Promise<unknown> =>
    game.client.page.evaluate(
      async ([path, what, many]) => {
        const page = (await import(path)) as typeof import("./pages/zombies");
        return page[what](many);
      },
      [PAGE, name, count] as const,
    );
  const pace = (rate: number) =>
    game.client.page.evaluate(
      async ([path, frames, shots]) => ((await import(path)) as typeof import("./pages/zombies")).pace(frames, shots),
      [PAGE, rate, SHOTS] as const,
    );
  try {
    enterScene(game.player, ALLEY, 1, [ZOMBIES, LAST_LEVEL]);
    await new Promise((later) => setTimeout(later, WAY_MS));
    await run("gather", DEAD);
    // Their pictures take a while.
    await new Promise((later) => setTimeout(later, WAY_MS));
    await compare(game, `${DEAD} of the dead under ${SHOTS} shots`, () => run("shoot", SHOTS));
    // One rate after the other, as all of them play in the same page.
    for (const rate of RATES) {
      const { speed, hits } = await pace(rate);
      console.log(
        `${rate} frames a second: they come ${speed.toFixed(1)} pixels a second, ${hits} of ${SHOTS} shots hit`,
      );
    }
  } finally {
    await game.close();
  }
}
