import { GameCenter } from "../../game/GameCenter";
import { GauntletDragonCfg } from "../config/GauntletDragonCfg";
import { glovesFacts } from "../gloves/facts";
import { PlayerModel } from "../player/PlayerModel";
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

/** Shows the player's own role as it looks now, with the dragon soul that it wears or another one. */
export function dressAsPlayer(clip: AvatarClip, dragon = glovesFacts.dragon()): void {
  const role = GameCenter.instance.getRole(PlayerModel.instance.actorId);
  if (!role) return;
  const [clothes = 0, weapon = 0, wing = 0, , tattoo = 0] = role.property.get("exterior") ?? [];
  const occ = role.property.get("occ") ?? PlayerModel.instance.occ;
  dress(clip, { occ, clothes: clothes || occ, weapon, wing, tattoo, dragon });
}
