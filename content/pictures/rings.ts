/*
 * Lists one fixed background and three pictures per ring. The names come from ringToken, so a ring
 * added to the shared list gets its card and both item icons here without a change.
 */
import type { PictureWish } from "../../tools/content/PictureWish";
import { rings, ringToken } from "../rings";

/** The looks of couples' rings on cards, and their items. */
const pictures: readonly PictureWish[] = [
  { skin: "ride/bg_ring.jpg", width: 720, height: 1280 },
  ...rings.flatMap((ring) => [
    { skin: `assets/icon/skin/${ringToken(ring)}.png`, width: 140, height: 204 },
    { skin: `resources/icon/item/${ringToken(ring)}.png`, width: 100, height: 100 },
    { skin: `resources/icon/item/${ringToken(ring)}_s.png`, width: 50, height: 50 },
  ]),
];
export default pictures;
