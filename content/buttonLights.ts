import type { PictureWish } from "../tools/content/PictureWish";

const FRAMES = 16;

/** The light that runs around a button with something to take. */
export const buttonLights: readonly PictureWish[] = Array.from({ length: FRAMES }, (_, frame) => ({
  skin: `btn_light/${frame}.png`,
  width: 204,
  height: 92,
}));
