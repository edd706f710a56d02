/** What the screens of sets share: the ground of a set, and its power. */

export const setGround = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
} as const;

export const setPower = {
  type: "Image",
  skin: "common/txt_common_zl.png",
  width: 72,
  height: 42,
  child: [
    {
      type: "FontClip",
      var: "scoreTxt",
      skin: "common/num_common_zl.png",
      sheet: ".1234567890百千万亿古戈尔",
      x: 76,
    },
  ],
} as const;
