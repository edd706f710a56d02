import { PlayerModel } from "../../modules/player/PlayerModel";
import type { Role } from "../entity/Role";
import { SceneUtil } from "../scene/SceneUtil";

const MONSTERS = 1;
const PLAYERS = 2;

/** Scene types that choose targets in a way of their own. */
export const targetChoosers = new Map<number, (id: number, isBoss: boolean) => void>();

/** The own role goes for this one from now on: for any monster of its kind, or for just this player. */
export function chooseTarget(role: Role): void {
  const isPlayer = role.isPlayer();
  const id = isPlayer ? role.id : (role.property.get("occ") ?? 0);
  const chooser = targetChoosers.get(SceneUtil.currScene);
  if (chooser) chooser(id, !isPlayer);
  else PlayerModel.instance.selectTarget(isPlayer ? PLAYERS : MONSTERS, id);
}
