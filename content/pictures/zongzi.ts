import type { PictureWish } from "../../tools/content/PictureWish";

const [ERAS, LAYERS] = [
  [0, 1, 2, 3],
  [1, 2, 3, 4],
];
const MAPS = [2101, 2102, 2103, 2111, 2121, 2151, 2351];

/** Layers of bosses by the era of those who fight there, or by their number; and what kind of place a map is. */
const pictures: readonly PictureWish[] = [
  ...["", "xz"].flatMap((kind) => [
    ...ERAS.map((era) => ({ skin: `zongzi/icon_zongzi_dengji${kind}${era}.png`, width: 91, height: 44 })),
    ...LAYERS.map((layer) => ({ skin: `zongzi/icon_cengshu${kind}${layer}.png`, width: 91, height: 44 })),
  ]),
  ...ERAS.map((era) => ({ skin: `zongzi/img_zongzi_yaowangdj${era}.png`, width: 150, height: 56 })),
  ...["red", "green"].map((colour) => ({ skin: `common/icon_zongzi_shijian${colour}.png`, width: 36, height: 36 })),
  ...MAPS.map((map) => ({ skin: `common/img_map_type${map}.png`, width: 38, height: 38 })),
];
export default pictures;
