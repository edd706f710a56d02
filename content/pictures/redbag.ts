/*
 * Lists three pictures for each of two colours and two heads, eight in all.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/**
 * The colour follows the name without a separator: "hong" gives img_lt_hongbaohong.png and
 * img_lt_kaiqihong.png.
 */
const pictures: readonly PictureWish[] = [
  ...["hong", "huang"].flatMap((colour) => [
    { skin: `hongbao/img_lt_hongbao${colour}.png`, width: 206, height: 250 },
    { skin: `hongbao/img_lt_kaiqi${colour}.png`, width: 560, height: 760 },
    { skin: `hongbao/img_lt_mingzi${colour}.png`, width: 70, height: 230 },
  ]),
  ...["nan", "nv"].map((sex) => ({ skin: `resources/ui/head/hongbao_${sex}.png`, width: 180, height: 180 })),
];

export default pictures;
