import type { Image } from "../../engine/ui/Image";
import { FamilyFlagConfig } from "../config/familyTables";

/** The pieces of a guild's emblem, the lowest first, by their groups. */
export const jiazuBiaoshiGrp = { qizhi: 1, huawen: 2, xingshi: 3 } as const;
export type EmblemPart = keyof typeof jiazuBiaoshiGrp;
export const EMBLEM_PARTS: readonly EmblemPart[] = ["qizhi", "huawen", "xingshi"];

export const emblemPicture = (part: EmblemPart, sId: number): string =>
  `resources/ui/jiazu/${FamilyFlagConfig.instance.iconOf(jiazuBiaoshiGrp[part], sId)}.png`;

/** Shows an emblem in three pictures that lie over each other. */
export function showEmblem(
  [banner, pattern, surname]: readonly [Image, Image, Image],
  pieces: readonly [banner: number, pattern: number, surname: number],
): void {
  banner.skin = emblemPicture("qizhi", pieces[0]);
  pattern.skin = emblemPicture("huawen", pieces[1]);
  surname.skin = emblemPicture("xingshi", pieces[2]);
}
