/*
 * Asks for one 96 by 96 picture per distinct skill icon, leaving out empty names.
 */
import type { PictureWish } from "../tools/content/PictureWish";
import skills from "./rows/skills";

const icons = new Set(skills.skill.map(({ icon }) => icon).filter(Boolean));

export const skillPictures: readonly PictureWish[] = [...icons].map((icon) => ({
  skin: `resources/icon/skill/${icon}.png`,
  width: 96,
  height: 96,
}));
