import type { PictureWish } from "../../tools/content/PictureWish";

const count = (from: number, to: number): number[] => Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** The estate's events and parts, the journeys of its handbook, and the name plates of beasts. */
const pictures: readonly PictureWish[] = [
  ...count(2, 5).map((kind) => ({ skin: `xianfu/event_${kind}.png`, width: 140, height: 140 })),
  ...["jlt1", "lzy1", "lsg1"].map((area) => ({ skin: `xianfu/image_xf_${area}.png`, width: 560, height: 190 })),
  ...count(1, 4).map((journey) => ({ skin: `resources/icon/huaji/lvtu_${journey}.png`, width: 664, height: 184 })),
  ...count(1, 5).map((quality) => ({ skin: `pankou/img_huaji_mingcheng${quality}.png`, width: 240, height: 42 })),
];
export default pictures;
