/** What the pages of bosses are made of that players share. */

export const bossGround = { type: "Image", var: "bgImg", width: 720, height: 1280, mouseEnabled: true } as const;

export const pageText = { type: "Text", height: 30, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;

/** When a boss comes back, over its name. */
export const reviveText = {
  ...pageText,
  align: "center",
  fontSize: 24,
  bold: true,
  color: "#ef432c",
  stroke: 3,
  strokeColor: "#0a1416",
} as const;

/** How often the player may still win something, and the way to more. */
export const timesLeft = (name: string, y: number) =>
  [
    { ...pageText, text: name, x: 482, y: y + 4, width: 100 },
    { ...pageText, var: "timesTxt", x: 576, y: y + 4, width: 56, align: "center", fontSize: 24, bold: true },
    { type: "Button", var: "addBtn", skin: "common/btn_common_jiahao.png", x: 638, y, width: 38, height: 38 },
    {
      type: "Box",
      var: "goTipTime",
      x: 482,
      y: y + 40,
      visible: false,
      child: [{ ...pageText, var: "txtTipTIme", width: 210, fontSize: 20, color: "#2be45c" }],
    },
  ] as const;

const tick = {
  type: "CheckBox",
  skin: "common/checkbox_common.png",
  stateNum: 2,
  toggle: false,
  width: 34,
  height: 34,
  labelSize: 22,
  labelColors: "#ffffff",
} as const;

/** The two ticks, one below the other. */
export const bossTicks = (x: number, y: number) =>
  [
    { ...tick, var: "followBtn", label: "关注", x, y },
    { ...tick, var: "autoKill", label: "自动挑战", x, y: y + 44 },
  ] as const;

const round = { type: "Button", width: 80, height: 92 } as const;

/** What can be looked up and set, at the right edge. */
export const bossTools = (y: number) =>
  [
    { ...round, var: "helpBtn", skin: "zongzi/btn_zongzi_guize.png", x: 630, y },
    { ...round, var: "aiBtn", skin: "zongzi/btn_zongzi_mishu.png", x: 630, y: y + 100 },
    { ...round, var: "autoSetBtn", skin: "zongzi/btn_zongzi_shezhi.png", x: 630, y: y + 200 },
  ] as const;

export const previewButton = { ...round, skin: "zongzi/btn_zongzi_yulan.png", x: 630 } as const;

export const sayBox = (x: number, y: number) =>
  ({
    type: "Box",
    var: "sayBox",
    x,
    y,
    width: 250,
    height: 96,
    visible: false,
    child: [
      { type: "Image", skin: "zongzi/img_zongzi_say.png", width: 250, height: 96 },
      {
        type: "Text",
        var: "sayTex",
        x: 18,
        y: 10,
        width: 214,
        height: 62,
        wordWrap: true,
        valign: "middle",
        align: "center",
        fontSize: 22,
        color: "#382b25",
      },
    ],
  }) as const;

/** A dark plate at the left edge. */
export const sidePlate = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
  x: 14,
  width: 160,
} as const;
