/** What the pages of partners and pets have in common. */

export const pageTitle = { type: "Text", var: "titleTxt", text: "", bold: true } as const;

export const outlined = { bold: true, stroke: 3, strokeColor: "#0a1416" } as const;

/** Somebody says something. */
export const speech = {
  type: "Box",
  var: "talkObj",
  width: 176,
  height: 138,
  visible: false,
  mouseEnabled: false,
  child: [
    {
      type: "Image",
      var: "talkImg",
      skin: "partner/img_partner_qipao.png",
      sizeGrid: "24,24,40,24",
      width: 176,
      height: 138,
    },
    {
      type: "Text",
      var: "talkTxt",
      x: 16,
      y: 10,
      width: 146,
      height: 100,
      wordWrap: true,
      valign: "middle",
      fontSize: 20,
      color: "#382b25",
    },
  ],
} as const;

/** A round button with its word below. */
export const roundButton = {
  type: "Button",
  stateNum: 1,
  width: 76,
  height: 76,
} as const;
export const roundLabel = {
  ...outlined,
  type: "Text",
  width: 96,
  align: "center",
  fontSize: 20,
  color: "#ffffff",
} as const;

const roundSign = { type: "Image", width: 56, height: 56, mouseEnabled: true } as const;

/** Above a tree of talents: the points that are left, with the rules on one side and the way back on the other. */
export const talentBar = [
  { type: "Image", skin: "partner_talent/img_tianfu_dianshu.png", x: 210, y: 8, width: 300, height: 46 },
  {
    type: "Text",
    var: "pointTxt",
    text: "守护天赋点：2",
    x: 210,
    y: 8,
    width: 300,
    height: 46,
    align: "center",
    valign: "middle",
    fontSize: 24,
    bold: true,
    color: "#ffd592",
  },
  { ...roundSign, var: "btnDetail", skin: "common/icon_common_detail.png", x: 40 },
  { ...roundSign, var: "btnRefresh", skin: "common/icon_common_refresh.png", x: 624 },
] as const;
