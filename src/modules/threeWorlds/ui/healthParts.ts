/**
 * Describes a boss's health display as plain UI data. The background, the bar and two texts share
 * the x and width of the caller, with the texts one pixel higher; only one text starts visible.
 * The hidden state box ignores the arguments and keeps its own place at 235, 614.
 */
const text = { type: "Text", height: 30, align: "center", valign: "middle", fontSize: 22, bold: true } as const;
/**
 * Spread before an entry's own fields, so those win: timeTxt's fontSize of 24 replaces the 22 of
 * text.
 */
const outline = { stroke: 3, strokeColor: "#0a1416" } as const;

/** What tells how a boss is. */
export const healthParts = <X extends number, Y extends number, W extends number>(x: X, y: Y, width: W) =>
  [
    {
      type: "Image",
      var: "proBg",
      skin: "common/pro_common_jindubg.png",
      sizeGrid: "4,8,4,8",
      x,
      y,
      width,
      height: 28,
    },
    {
      type: "Image",
      var: "proBar",
      skin: "zongzi/pro_zongzi_xueliang.png",
      sizeGrid: "4,8,4,8",
      x,
      y,
      width,
      height: 28,
    },
    { ...text, ...outline, var: "proTxt", x, y: y - 1, width, color: "#ffffff" },
    { ...text, ...outline, var: "timeTxt", x, y: y - 1, width, fontSize: 24, color: "#ef432c", visible: false },
    {
      type: "Box",
      var: "stateBox",
      x: 235,
      y: 614,
      width: 250,
      height: 34,
      visible: false,
      child: [
        { ...text, ...outline, var: "stateTxt", width: 90 },
        { ...text, ...outline, var: "changeTxt", x: 90, width: 160 },
      ],
    },
  ] as const;
