import type { PictureWish } from "../../tools/content/PictureWish";

const pictures: readonly PictureWish[] = [
  { skin: "ranking_list/img_kuafu_zhulibj0.png", width: 536, height: 88 },
  ...[1, 2, 3].map((place) => ({ skin: `ranking_list/img_paihang_tai${place}.png`, width: 176, height: 76 })),
  // What is ranked, small in rows and large for the best three.
  ...["dj", "fh", "sj"].flatMap((what) => [
    { skin: `common/txt_common_${what}.png`, width: 62, height: 34 },
    { skin: `common/txt_common_${what}1.png`, width: 62, height: 34 },
  ]),
  { skin: "common/num_common_fh.png", width: 840, height: 40 },
];
export default pictures;
