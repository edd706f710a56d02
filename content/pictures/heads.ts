/*
 * Turns the head records into square pictures of 120, besides the two default faces. Names of kind
 * 1 are drawn once for each sex, with _1 or _2 at the end, while kinds 2 and 3 give one picture
 * per name.
 */
import type { PictureWish } from "../../tools/content/PictureWish";
import { headPicture, heads } from "../plan/heads";

const SEXES = [1, 2];
const square = (folder: string, name: string): PictureWish => ({
  skin: `resources/icon/${folder}/${name}.png`,
  width: 120,
  height: 120,
});

/**
 * Skips the first member of each record and passes the names through `headPicture`, which yields
 * the file name.
 */
const namesOf = (kind: keyof typeof heads): string[] =>
  heads[kind].flatMap(([, names]) => names.map((name) => headPicture(name)));

const pictures: readonly PictureWish[] = [
  // The faces of players who have chosen none: a man and a woman.
  ...SEXES.map((occ) => square("head", `${occ}`)),
  ...namesOf(1).flatMap((name) => SEXES.map((occ) => square("showinfo", `${name}_${occ}`))),
  ...[...namesOf(2), ...namesOf(3)].map((name) => square("showinfo", name)),
  ...["touxiang", "touxiangkuang"].map((name) => ({ skin: `common/img_common_${name}.png`, width: 400, height: 100 })),
];
export default pictures;
