/*
 * Lists two pictures by fixed paths, both with `alone` set.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const pictures: readonly PictureWish[] = [
  { skin: "login_jichuan/image_xfy_bg2.jpg", width: 720, height: 1280, alone: true },
  { skin: "login_jichuan/Login_dl_logo.png", width: 660, height: 284, alone: true },
];
export default pictures;
