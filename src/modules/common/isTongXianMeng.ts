import { GameCenter } from "../../game/GameCenter";

/** Whether a player in view is of the own guild. */
export function isTongXianMeng(roleId: number): boolean {
  const familyOf = (role: ReturnType<GameCenter["getRole"]>): unknown => role?.property.get("familyKeyId");
  const own = familyOf(GameCenter.instance.getMyRole());
  return !!own && familyOf(GameCenter.instance.getRole(roleId)) === own;
}
