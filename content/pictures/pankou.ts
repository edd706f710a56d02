/*
 * Lists the pictures under pankou/ with a size for each, and one from common/.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/**
 * Counts from 1 up to and including the last number: upTo(2) gives 1 and 2. The img_pk_build_ row
 * puts a 0 in front, so it runs from 0 to 5.
 */
const upTo = (last: number): number[] => Array.from({ length: last }, (_, i) => i + 1);
const building = (name: string): PictureWish => ({ skin: `pankou/${name}.png`, width: 420, height: 360 });

/** The buildings, animals and travel sites of the estate. */
const pictures: readonly PictureWish[] = [
  ...["icon_pk_juyitang", "icon_pk_paicaopu", "icon_pk_zaoshenguo", "icon_pk_zhiyaotai"].map(building),
  ...[0, ...upTo(5)].map((type) => ({ skin: `pankou/img_pk_build_${type}.png`, width: 210, height: 180 })),
  ...upTo(2).map((kind) => ({ skin: `pankou/icon_kp_0${kind}.png`, width: 60, height: 60 })),
  ...upTo(4).map((id) => ({ skin: `pankou/img_mc_${id}.png`, width: 250, height: 280 })),
  ...upTo(4).map((id) => ({ skin: `pankou/img_yl_${id}.png`, width: 560, height: 240 })),
  { skin: "common/img_common_keshengji.png", width: 100, height: 32 },
];
export default pictures;
