import type { PictureWish } from "../../tools/content/PictureWish";
import { rankSpirits, spirits } from "../spirits";

const CARD = { width: 140, height: 204 };

/** The pages of the spirit companion, and the cards of what it can look like. */
const pictures: readonly PictureWish[] = [
  { skin: "ride/bg_psychic.jpg", width: 720, height: 1280, alone: true },
  // What an awakening asks for: common fragments, and the others.
  ...[1, 2].map((kind) => ({ skin: `partner_star/icon_juexing_suipian0${kind}.png`, width: 100, height: 100 })),
  ...[...spirits, ...rankSpirits].flatMap(({ id }) => [
    { skin: `assets/icon/skin/${id}.png`, ...CARD },
    { skin: `resources/icon/card/${id}.png`, ...CARD },
  ]),
];
export default pictures;
