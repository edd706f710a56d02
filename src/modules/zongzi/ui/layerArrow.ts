/** Pages a strip of layers; the one on the left is mirrored. */
export const layerArrow = { type: "Button", skin: "common/btn_common_jiantou.png", width: 44, height: 64 } as const;
