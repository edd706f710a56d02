/** What the pages and dialogs of the clan are made of; a layout spreads these and adds what is its own. */

export const ground = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
} as const;
export const rowGround = { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "24,24,24,24" } as const;

export const body = { type: "Text", height: 32, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;
export const heading = { ...body, fontSize: 26, bold: true, color: "#ffd592" } as const;
export const strong = { ...body, fontSize: 24, bold: true, color: "#fff3d6" } as const;
/** For text on pictures. */
export const outlined = { stroke: 3, strokeColor: "#14100c" } as const;

/** What stands where a list has nothing to show. */
export const emptyHint = <const T extends string>(text: T) =>
  ({
    type: "Box",
    var: "emptyBox",
    width: 400,
    height: 190,
    visible: false,
    child: [
      { type: "Image", skin: "faction/icon_xm_kong.png", x: 130, width: 140, height: 140, alpha: 0.7 },
      { ...body, text, y: 152, width: 400, align: "center", fontSize: 26 },
    ],
  }) as const;
