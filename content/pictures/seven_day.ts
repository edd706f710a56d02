/*
 * Lists one banner per entry of dayGifts, named by the entry's kind and not by its key.
 */
import { dayGifts } from "../../src/modules/seven_day/dayGifts";
import type { PictureWish } from "../../tools/content/PictureWish";

const pictures: readonly PictureWish[] = Object.values(dayGifts).map(({ kind }) => ({
  skin: `shangyehua/banner_daygift_${kind}.jpg`,
  width: 660,
  height: 150,
  alone: true,
}));

export default pictures;
