import type { AvatarClip } from "../widgets/AvatarClip";
import { dress } from "../widgets/dress";
import type { Member } from "./messages";

/** Shows one of a team as he looks. */
export function dressMember(clip: AvatarClip, [, , , , , , , , , look]: Member): void {
  const [, occ, weapon, wing, , , , clothes, , , , dragon, tattoo] = look;
  dress(clip, { occ, clothes, weapon, wing, tattoo, dragon });
}
