/** What the pages of bosses share that one meets alone. */

export const copiesGround = {
  type: "Image",
  skin: "common/bg_common_beijing.png",
  width: 720,
  height: 1280,
  mouseEnabled: true,
} as const;

/**
 * Has no y or height: each page adds its own, as the personal one does with 192 and 890.
 */
export const copiesFrame = {
  type: "Image",
  skin: "common/frame_common_neikuang.png",
  sizeGrid: "20,20,20,20",
  x: 35,
  width: 649,
} as const;

export const copiesClose = {
  type: "Image",
  var: "closeBtn",
  skin: "common/btn_tongyong_guanbi.png",
  width: 56,
  height: 56,
} as const;

/**
 * Carries no var and no place, so a page can spread it several times.
 */
export const copiesNote = { type: "Text", height: 30, valign: "middle", fontSize: 20, color: "#b8bfc9" } as const;
