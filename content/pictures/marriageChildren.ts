/*
 * Makes four pictures per child after one ground for the page. Three paths come from `childToken`
 * and the large one from the child's id, so a changed token moves the card and both item pictures
 * only.
 */
import type { PictureWish } from "../../tools/content/PictureWish";
import { children, childToken } from "../children";

/** Children on cards, in lists and large; their items show their heads. */
const pictures: readonly PictureWish[] = [
  { skin: "marriageChild/bg_fuwa.jpg", width: 720, height: 1280, alone: true },
  ...children.flatMap((child) => [
    { skin: `assets/icon/skin/${childToken(child)}.png`, width: 140, height: 204 },
    { skin: `resources/icon/item/${childToken(child)}.png`, width: 100, height: 100 },
    { skin: `resources/icon/item/${childToken(child)}_s.png`, width: 50, height: 50 },
    { skin: `resources/icon/marriage/child_${child.id}.png`, width: 350, height: 408 },
  ]),
];
export default pictures;
