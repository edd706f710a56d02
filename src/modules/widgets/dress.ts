import { GauntletDragonCfg } from "../config/GauntletDragonCfg";
import type { AvatarClip } from "./AvatarClip";

const FEMALE = 2;

/** What somebody wears, by the ids of the looks; 0 for nothing. */
export interface Dress {
  readonly occ: number;
  readonly clothes: number;
  readonly weapon: number;
  readonly wing: number;
  readonly tattoo: number;
  /** The dragon soul of the gauntlet. */
  readonly dragon: number;
}

/** Shows another player as he looks, on his own sex. */
export function dress(clip: AvatarClip, { occ, clothes, weapon, wing, tattoo, dragon }: Dress): void {
  clip.useSelfSex = false;
  clip.isFemale = occ === FEMALE;
  clip.reset(clothes, weapon, wing, tattoo, 0, 0, dragon > 0 ? GauntletDragonCfg.instance.getModelId(dragon) : 0);
}
