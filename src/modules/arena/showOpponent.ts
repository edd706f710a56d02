/*
 * Dresses a clip from an opponent's row, taking occ from the row itself and the rest from its show
 * tuple.
 */
import type { AvatarClip } from "../widgets/AvatarClip";
import { dress } from "../widgets/dress";
import type { Opponent } from "./messages";

export function showOpponent(clip: AvatarClip, [, occ, , , , show]: Opponent): void {
  // The empty places skip the actor id and the seven nulls.
  const [, clothes, weapon, wing, , , , , , , , dragon, tattoo] = show;
  dress(clip, { occ, clothes, weapon, wing, tattoo, dragon });
}
