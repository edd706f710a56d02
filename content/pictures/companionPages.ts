/*
 * Builds the paths of grounds, rods, crests and quality signs from short lists of numbers. Each
 * `flatMap` yields several pictures for one number, so a number added to a list brings its whole
 * group along.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const POSITIONS = [1, 2, 3];
const CRESTS = [1, 2, 3, 4, 5, 6];
/** Of crests. */
const QUALITIES = [4, 5];

const ground = (skin: string): PictureWish => ({ skin, width: 720, height: 1280, alone: true });
/**
 * The name is only a suffix, and the two states with and without "01" give four files: xian.png,
 * xian01.png, xian1.png and xian101.png. Elbows need their own size and `sizeGrid`, so `isElbow`
 * must agree with the suffix.
 */
const rod = (name: string, isElbow: boolean): PictureWish => ({
  skin: `partner_talent/img_tianfu_xian${name}.png`,
  ...(isElbow
    ? { width: 120, height: 120, sizeGrid: "65,65,17,0" }
    : { width: 110, height: 60, sizeGrid: "27,27,27,27" }),
});

/** The pages of talents and star-signs put these names together. */
const pictures: readonly PictureWish[] = [
  ...POSITIONS.flatMap((type) => [
    ground(`partner_talent/bg_tianfu_${type}.png`),
    ground(`partner_fortune/bg_xingwen_${type}.png`),
  ]),
  ...["", "1"].flatMap((state) => [rod(state, false), rod(`${state}01`, true)]),
  ...CRESTS.flatMap((crest) => [
    { skin: `resources/ui/head/img_xingwen_xingsu_${crest}.png`, width: 280, height: 280 },
    { skin: `resources/ui/head/img_xingwen_touxiang_${crest}.png`, width: 132, height: 132 },
  ]),
  ...QUALITIES.flatMap((quality) => [
    { skin: `partner_fortune/img_xingming_dengjibg0${quality}.png`, width: 60, height: 48 },
    { skin: `common/quality${quality}1.png`, width: 150, height: 215, alone: true },
    { skin: `common/quality_common_corner${quality}.png`, width: 64, height: 64, alone: true },
  ]),
];
export default pictures;
