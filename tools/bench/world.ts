import { measureBossFight } from "./world/bossFight";
import { measureCrowd } from "./world/crowd";
import { GameInPage } from "./world/GameInPage";
import { measureMapChanges } from "./world/mapChanges";
import { measurePaths } from "./world/paths";

// Ways on a large map; and in a browser an hour of map changes, a crowd that walks, and one that fights a boss.
export default async function world(): Promise<void> {
  measurePaths();
  await play(async (game) => {
    await measureMapChanges(game);
    await measureCrowd(game);
  });
  await play(measureBossFight);
}

async function play(measure: (game: GameInPage) => Promise<void>): Promise<void> {
  const game = await GameInPage.open();
  try {
    await measure(game);
  } finally {
    await game.close();
  }
}
