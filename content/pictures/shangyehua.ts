import type { PictureWish } from "../../tools/content/PictureWish";

/** The tiers under the names that they have among the payments. */
const tiers: readonly PictureWish[] = ["xinrentq", "xinxiutq", "zhujuetq"].map((name) => ({
  skin: `zhujueguanghuan/img_cztq_${name}.png`,
  width: 206,
  height: 78,
}));

/** What the investments promise, by their windows. */
const slogans = [174, 175, 176].flatMap((panelId): PictureWish[] => [
  { skin: `shangyehua/img_shangyehua_fanliwenzi_${panelId}_1.png`, width: 340, height: 60 },
  { skin: `shangyehua/img_shangyehua_fanliwenzi_${panelId}_2.png`, width: 340, height: 42 },
]);

export default [...tiers, ...slogans];
