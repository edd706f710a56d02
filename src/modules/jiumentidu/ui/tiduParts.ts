/**
 * Holds the texts, plates, round buttons and empty-list box that the layouts of this module spread
 * into their own parts.
 */
export const line = { type: "Text", height: 32, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * Order matters: color comes after the spread, so white replaces the grey of line.
 */
export const outlined = { ...line, bold: true, stroke: 3, strokeColor: "#14100c", color: "#ffffff" } as const;
export const plate = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
/**
 * Users add var, skin and position.
 */
export const round = { type: "Button", width: 88, height: 88 } as const;

/** A list with nothing in it says so. */
export const nothing = <X extends number, Y extends number>(x: X, y: Y) =>
  ({
    type: "Box",
    var: "emptyBox",
    x,
    y,
    width: 240,
    height: 220,
    visible: false,
    child: [
      { type: "Image", skin: "team/img_zudui_kong.png", x: 40, width: 160, height: 160 },
      { ...line, text: "暂无数据", y: 170, width: 240, align: "center" },
    ],
  }) as const;
