/** The dial of a revive countdown around a centre. */
export const dialNodes = (x: number, y: number) =>
  [
    { type: "Image", skin: "zujian/img_huobakuang.png", x: x - 76, y: y - 76, width: 152, height: 152 },
    {
      type: "Image",
      var: "lightCircle",
      skin: "zujian/img_huobakuang2.png",
      x: x - 68,
      y: y - 68,
      width: 136,
      height: 136,
    },
    {
      type: "Image",
      var: "pointImg",
      skin: "zujian/icon_dl_yongji.png",
      width: 22,
      height: 22,
      anchorX: 0.5,
      anchorY: 0.5,
    },
    {
      type: "FontClip",
      var: "numClip",
      skin: "zujian/VIP_shuzi.png",
      sheet: "0123456789",
      x: x - 60,
      y: y - 24,
      width: 120,
      height: 48,
      align: "center",
    },
  ] as const;
