import type { PictureWish } from "../../tools/content/PictureWish";

/** What is held by the clock, by its type of scene. */
const pictures: readonly PictureWish[] = [14, 16, 17, 21, 22, 40, 48, 60, 61].map((sceneType) => ({
  skin: `assets/icon/activity_preview/${sceneType}.png`,
  width: 68,
  height: 68,
}));
export default pictures;
