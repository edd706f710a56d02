/** What pages and dialogs of the guild are made of. */

/** The three pictures of an emblem, one over the other; `showEmblem` fills them. */
export const emblem = (x: number, y: number, size: number) => {
  const part = { type: "Image", x, y, width: size, height: size } as const;
  return [
    { ...part, var: "img_qizhi" },
    { ...part, var: "img_huawen" },
    { ...part, var: "img_xingshi" },
  ] as const;
};

export const ground = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
export const label = { type: "Text", fontSize: 24, color: "#b8bfc9" } as const;
export const value = { ...label, color: "#ffffff" } as const;
export const heading = { ...label, fontSize: 26, bold: true, color: "#ffd592" } as const;
export const outlined = { stroke: 3, strokeColor: "#14100c" } as const;
export const barGround = { type: "Image", skin: "common/pro_common_jindubg.png", sizeGrid: "8,8,8,8" } as const;
export const bar = { type: "Image", skin: "common/pro_common_jindu.png", sizeGrid: "8,8,8,8" } as const;
export const fight = {
  type: "FontClip",
  skin: "common/num_common_zl.png",
  sheet: ".1234567890百千万亿古戈尔",
} as const;
export const tick = {
  type: "CheckBox",
  skin: "common/checkbox_common.png",
  stateNum: 2,
  width: 32,
  height: 32,
  labelSize: 24,
  labelColors: "#b8bfc9",
} as const;
/** Stands in the place of a list without rows. */
export const nobody = (text: string) =>
  [
    { type: "Image", skin: "common/icon_claim_empty.png", x: 130, width: 140, height: 140, alpha: 0.7 },
    { ...label, text, y: 152, width: 400, align: "center", fontSize: 26 },
  ] as const;
