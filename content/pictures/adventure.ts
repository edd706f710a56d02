/*
 * Asks for a single 280 x 90 picture by its fixed path.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const pictures: readonly PictureWish[] = [
  { skin: "assets/others/adventure/tips_mainui_cfqy.png", width: 280, height: 90 },
];
export default pictures;
