import { GameInPage } from "./world/GameInPage";
import { measureTeamFight } from "./world/teamFight";

// A fight of a team, whose players have come far and bring their companions.
export default async function team(): Promise<void> {
  const game = await GameInPage.open("veteran");
  try {
    await measureTeamFight(game);
  } finally {
    await game.close();
  }
}
