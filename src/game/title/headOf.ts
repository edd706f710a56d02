import type { RoleAvatar } from "../avatar/RoleAvatar";
import type { Cell } from "../map/cells";

/** Where names stand over a model, on the HUD: whole pixels, y down. */
export const headOf = ({ x, y, title }: RoleAvatar): Cell => ({
  x: Math.round(x + title.x),
  y: Math.round(y + title.y),
});
