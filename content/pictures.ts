import type { PictureWish } from "../tools/content/PictureWish";
import { buttonLights } from "./buttonLights";
import { entryPictures } from "./entryPictures";
import { headPictures } from "./headPictures";
import { itemEffects } from "./itemEffects";
import { itemPictures } from "./itemIcons";
import { monsterPictures } from "./monsterPictures";
import { previewPictures } from "./previewPictures";
import { screenEffects } from "./screenEffects";
import { skillPictures } from "./skillPictures";
import { titlePictures } from "./titlePictures";
import { wayPictures } from "./wayPictures";

/** Pictures whose names the game puts together while it runs, and what no layout tells of the others. */
export const pictures: readonly PictureWish[] = [
  { skin: "login_jichuan/image_xfy_bg2.jpg", width: 720, height: 1280, alone: true },
  { skin: "login_jichuan/Login_dl_logo.png", width: 660, height: 284, alone: true },
  { skin: "common/checkbox_common.png", width: 40, height: 40, stateNum: 2 },
  ...buttonLights,
  ...entryPictures,
  ...headPictures,
  ...itemPictures,
  ...itemEffects,
  ...monsterPictures,
  ...wayPictures,
  ...previewPictures,
  ...screenEffects,
  ...skillPictures,
  ...titlePictures,
];
