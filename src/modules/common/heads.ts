import { Sprite } from "../../engine/display/Sprite";
import type { Image } from "../../engine/ui/Image";
import { HeadIconCfg, HeadShotCfg } from "../config/headTables";
import { PlayerModel } from "../player/PlayerModel";

const MASK = 60;

/** Heads that players wear have one picture for men and one for women. */
export const sexHeadIcon = (src: string, occ: number = PlayerModel.instance.occ): string => `${src}_${occ}`;

/** Monsters without a head of their own share one. */
const USUAL_ICON = 310001;
export const getMonsterIconByID = (icon: number): string => `resources/icon/monster/${icon || USUAL_ICON}.png`;

/** Shows the head of a player or, without an occupation, of a monster. */
export function setHeadIcon(image: Image | null, occ: number, headIconId = 0, mask = true): void {
  if (!image) return;
  const row = headIconId > 0 ? HeadIconCfg.instance.getCfgById(headIconId) : null;
  if (row) image.skin = `resources/icon/showinfo/${sexHeadIcon(row.src, occ)}.png`;
  else if (occ === 1 || occ === 2) image.skin = `resources/icon/head/${occ}.png`;
  else image.skin = getMonsterIconByID(headIconId);
  if (mask) setHeadIconMask(image, MASK, MASK, MASK);
}

/** Cuts a head round. */
export function setHeadIconMask(image: Image, x: number, y: number, radius: number): void {
  const circle = image.mask ?? new Sprite();
  circle.graphics.clear();
  circle.graphics.drawCircle(x, y, radius, "#ffffff");
  image.mask = circle;
}

/** Shows the frame of a head; a player without one has the plain frame. */
export function setHeadBg(image: Image, frameId: number): void {
  const row = HeadShotCfg.instance.getCfgById(frameId);
  image.skin = row ? `resources/icon/showinfo/${row.src}.png` : "common/icon_common_headquality.png";
}
