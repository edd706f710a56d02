import { askMergeFight, mergeFight, mergeFightSet, setMergeFight } from "../../src/modules/lilian/messages";
import { type Player, rolePart } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";

/** Who may merge his fights; the halo answers it from the day that it can be had. */
export const haloRights = { isActive: (_player: Player): boolean => false };

/** The scene types of the copies whose fights a player has merged. */
const merged = rolePart("mergedFights", (): { types: number[] } => ({ types: [] }));

/** Whether one fight spends all attempts that are left. */
export const isMerged = (player: Player, sceneType: number): boolean =>
  haloRights.isActive(player) && merged(player).types.includes(sceneType);

/** How many attempts a fight spends. It pays so many times. */
export const attemptsSpent = (player: Player, sceneType: number, left: number): number =>
  isMerged(player, sceneType) ? Math.max(1, left) : 1;

answer(askMergeFight, (player, [sceneType]) => player.send(mergeFight, [sceneType, isMerged(player, sceneType)]));

/** Answers with the code for the client. */
export function merge(player: Player, sceneType: number, wanted: boolean): number {
  if (wanted && !haloRights.isActive(player)) return REFUSED;
  const others = merged(player).types.filter((type) => type !== sceneType);
  merged(player).types = wanted ? [...others, sceneType] : others;
  return 0;
}

answer(setMergeFight, (player, [sceneType, wanted]) => {
  player.send(mergeFightSet, [merge(player, sceneType, wanted), sceneType, isMerged(player, sceneType)]);
});
