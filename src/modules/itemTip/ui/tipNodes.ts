/** What the parts of tips have in common; their layouts spread these. */

export const TITLE_COLOUR = "#ffd592";

/** The title row of a part, 60 high with the room below it. */
export const tipTitle = {
  type: "Box",
  var: "goTitle",
  child: [
    { type: "Image", var: "imgTitleBg", skin: "common/img_tips_biaoti.png", x: 8, y: 4, width: 585, height: 44 },
    { type: "HTMLDivElement", var: "txtTitle", x: 28, y: 10, width: 555, height: 36, mouseEnabled: false },
  ],
} as const;

const number = { type: "FontClip", skin: "common/num_common_zl.png", sheet: ".1234567890百千万亿古戈尔" } as const;

/** A number in the letters of fight values. */
export const powerNumber = { ...number, scaleX: 0.72, scaleY: 0.72 } as const;

export const topLabel = { type: "Text", fontSize: 24, color: "#b8bfc8" } as const;
export const topValue = { type: "Text", fontSize: 24, color: "#ffffff" } as const;
/** A name in a tip's head: its letters, and how wide it may be. */
export const NAME_SIZE = 36;
export const NAME_ROOM = 440;
export const topName = { type: "Text", fontSize: NAME_SIZE, bold: true, stroke: 3, strokeColor: "#0a1416" } as const;
/** The ground of a tip's head, in the colour of the quality. */
export const topGround = { type: "Image", var: "qualityBG", width: 608, height: 194 } as const;
