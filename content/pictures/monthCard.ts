/*
 * Makes a ground and a name picture for each pass, with the pass's key in both paths.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/** The two passes. */
const pictures: readonly PictureWish[] = ["month", "season"].flatMap((name) => [
  { skin: `monthCard/bg_pass_${name}.jpg`, width: 660, height: 470, alone: true },
  { skin: `monthCard/name_pass_${name}.png`, width: 260, height: 64 },
]);

export default pictures;
