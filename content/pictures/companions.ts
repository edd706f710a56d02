import type { PictureWish } from "../../tools/content/PictureWish";
import { partners, pets } from "../companions";

const FRAMES = 12;
/** On the cards of sets. */
const CARD = { width: 140, height: 204 };

/** Their cards, and the entry to the pets while their egg lies there. */
const pictures: readonly PictureWish[] = [
  ...[...partners, ...pets].map(({ id }) => ({ skin: `resources/icon/card/companion_${id}.png`, ...CARD })),
  ...["icon_fh_dan0", "icon_zjm_chongwu"].map((name) => ({ skin: `bottom/${name}.png`, width: 72, height: 72 })),
  ...Array.from({ length: FRAMES }, (_, frame) => ({ skin: `egg/${frame}.png`, width: 120, height: 120 })),
];
export default pictures;
