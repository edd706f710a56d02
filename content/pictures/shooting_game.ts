/*
 * Lists one title, two pictures for each of four levels, and five single pictures, fourteen in
 * all.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/**
 * A level stands at the end of two names: 3 gives name1_3.png and bg1_3.png. The 1 before the
 * underscore is fixed and doesn't follow the level.
 */
const LEVELS = [1, 2, 3, 4];

/** The festival's levels, and what stands around the gun on the river. */
const pictures: readonly PictureWish[] = [
  { skin: "resources/ui/mini_game/title_xyx_mingcheng01.png", width: 400, height: 90 },
  ...LEVELS.flatMap((level) => [
    { skin: `resources/ui/mini_game/name1_${level}.png`, width: 260, height: 60 },
    { skin: `resources/ui/mini_game/bg1_${level}.png`, width: 660, height: 186 },
  ]),
  { skin: "resources/ui/shooting_game/light.png", width: 240, height: 760 },
  { skin: "resources/ui/shooting_game/boat.png", width: 330, height: 230 },
  { skin: "resources/ui/shooting_game/img_zd_skill.png", width: 300, height: 180 },
  { skin: "shooting/img_buff_hao.png", width: 346, height: 96 },
  { skin: "shooting/img_buff_huai.png", width: 346, height: 96 },
];
export default pictures;
