/** What the entrances of copies share that one may enter so often a day. */

const line = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
const round = { type: "Button", x: 608, width: 88, height: 88 } as const;

/** The ways to what makes such copies easier, one below the other. */
export const privileges = <Y extends number>(y: Y) =>
  [
    { ...round, var: "btnTeqwuan", skin: "lilian/btn_shilian_tequan.png", y },
    { ...round, var: "imgZhenlong", skin: "lilian/btn_shilian_guanghuan.png", y: y + 104 },
  ] as const;

/** How often one may still enter, and the way to more. */
export const attempts = <Y extends number>(y: Y) =>
  [
    { ...line, var: "timesDesText", text: "次数：", x: 278, y },
    { ...line, var: "timesText", x: 350, y, width: 60, bold: true },
    { type: "Button", var: "buyImg", skin: "common/btn_common_jiahao.png", x: 410, y: y - 4, width: 40, height: 40 },
    {
      type: "Box",
      var: "goTipTime",
      x: 466,
      y,
      visible: false,
      child: [{ ...line, var: "txtTipTIme", width: 214, fontSize: 20, color: "#2be45c" }],
    },
  ] as const;

/** Lets one fight stand for all that are left. */
export const merging = {
  type: "Box",
  var: "conTime",
  x: 390,
  y: 1080,
  child: [
    {
      type: "Box",
      var: "goCombineTime",
      child: [
        {
          type: "CheckBox",
          var: "btnJoinNum",
          skin: "common/checkbox_common.png",
          stateNum: 2,
          x: 40,
          width: 34,
          height: 34,
          label: "合并次数",
          labelSize: 20,
          labelColors: "#b8bfc9",
        },
      ],
    },
  ],
} as const;
