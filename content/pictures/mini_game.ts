import type { PictureWish } from "../../tools/content/PictureWish";

/** The medals of levels by how far the player is, and the pictures over them. */
const pictures: readonly PictureWish[] = [
  ...[1, 2].map((state) => ({ skin: `mini_game/img_guanka${state}.png`, width: 84, height: 84 })),
  ...["mijing", "kuangchao"].map((game) => ({ skin: `mini_game/img_guanka_${game}.png`, width: 660, height: 220 })),
];
export default pictures;
