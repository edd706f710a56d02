/*
 * Lists two pictures from the `guixi` folder by fixed paths, only the first with `alone` set.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const pictures: readonly PictureWish[] = [
  { skin: "guixi/img_cat_zhaocai.jpg", width: 600, height: 290, alone: true },
  { skin: "guixi/font_cat_zhaocai.png", width: 320, height: 62 },
];

export default pictures;
