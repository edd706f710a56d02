import { chatFacts } from "../chat/facts";
import { openIfBuilt } from "../core/openIfBuilt";

const PLAYER_CARD = 154;

/** Opens the card of somebody in a ranking. */
export function showCard(actorId: number): void {
  if (actorId <= 0) return;
  chatFacts.askPlayer(actorId);
  openIfBuilt(PLAYER_CARD);
}
