/** What the windows of the six paths share. */

export const note = { type: "Text", height: 30, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * Built on `note`, so a change to the height or alignment there reaches the values too.
 */
export const value = { ...note, fontSize: 24, bold: true, color: "#ffffff" } as const;
/**
 * Has no `type`, so it is of use only when spread into a text. Spread it after the base for its
 * stroke to win.
 */
export const outlined = { stroke: 3, strokeColor: "#0a1416" } as const;

/**
 * Place and size are left to the user; the grid is there so that one picture can be stretched to
 * any of them.
 */
export const plate = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
} as const;

/** How much might the player holds. */
export const mightBar = <X extends number, Y extends number, W extends number>(x: X, y: Y, width: W) =>
  [
    {
      type: "Image",
      var: "imgBarSoulBarBg",
      skin: "common/pro_common_jindubg.png",
      sizeGrid: "4,8,4,8",
      x,
      y,
      width,
      height: 28,
    },
    {
      type: "Image",
      var: "imgBarSoulBar",
      skin: "common/pro_common_jindu.png",
      sizeGrid: "4,8,4,8",
      x,
      y,
      width,
      height: 28,
    },
  ] as const;

/**
 * Sets no width, so whoever spreads it gives the space to centre in.
 */
export const dialogFoot = { ...note, fontSize: 20, align: "center" } as const;
