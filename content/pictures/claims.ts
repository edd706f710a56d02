import type { PictureWish } from "../../tools/content/PictureWish";

/** What a row of rewards and the pages of them choose by themselves. */
const pictures: readonly PictureWish[] = [
  { skin: "common/img_claim_row.png", width: 660, height: 158 },
  { skin: "common/img_claim_ready.png", width: 660, height: 158 },
  { skin: "common/img_draw_dajiang.png", width: 64, height: 32 },
  { skin: "claims/bg_claims.jpg", width: 660, height: 160 },
  { skin: "claims/bg_claims_days.jpg", width: 660, height: 160 },
  { skin: "claims/bg_claims_lanterns.jpg", width: 660, height: 160 },
];

export default pictures;
