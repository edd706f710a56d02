import { measureCrowd } from "./world/crowd";
import { GameInPage } from "./world/GameInPage";
import { measureMapChanges } from "./world/mapChanges";
import { measurePaths } from "./world/paths";

// Ways on a large map; and in a browser an hour of map changes, and a crowd that walks.
export default async function world(): Promise<void> {
  measurePaths();
  const game = await GameInPage.open();
  try {
    await measureMapChanges(game);
    await measureCrowd(game);
  } finally {
    await game.close();
  }
}
