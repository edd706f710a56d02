/*
 * Builds four fighter plates from one template and sets the versus sign between the two sides. The
 * slot number ends the name of each part, as in proBar3 or playerName3, so code can reach a
 * fighter's parts by number. Those names are the contract with that code, odd spellings included.
 */
import { layout } from "../../../../engine/layout/layout";
import { BaseView } from "../../../core/BaseView";

/** The player and his first opponent above, the partner and the second opponent below. */
const slots = [
  { i: 1, x: 70, y: 0, side: "left" },
  { i: 2, x: 412, y: 0, side: "right" },
  { i: 3, x: 70, y: 96, side: "left" },
  { i: 4, x: 412, y: 96, side: "right" },
] as const;
/**
 * The track is 160 wide and the bar starts 3 pixels in, which leaves 154 for a full bar.
 */
const BAR = 154;

const heads = slots.map(({ i, x, y, side }) => {
  const left = side === "left";
  // The right side is mirrored: its head starts at 212 and, being 88 wide, ends flush with the
  // plate's edge at 300.
  const [head, words] = left ? [0, 96] : [212, 42];
  const text = {
    type: "Text",
    x: words,
    width: 160,
    fontSize: 20,
    color: "#ffffff",
    stroke: 2,
    strokeColor: "#101010",
    align: side,
  } as const;
  return {
    type: "Box",
    var: `paleyrIcon_bg${i}`,
    x,
    y: y + 15,
    width: 300,
    height: 90,
    child: [
      {
        type: "Image",
        skin: left ? "qingyuan/img_qingyuan_zhan1.png" : "qingyuan/img_qingyuan_zhan2.png",
        width: 300,
        height: 88,
      },
      { type: "Image", var: `player_icon${i}`, x: head + 3, y: 4, width: 101, height: 101, scaleX: 0.79, scaleY: 0.79 },
      { type: "Image", var: `player_iconkuang${i}`, x: head, width: 88, height: 88 },
      { ...text, var: `playerName${i}`, y: 6 },
      {
        type: "FontClip",
        var: `scoreTxt${i}`,
        skin: "common/num_common_zl.png",
        sheet: ".1234567890百千万亿古戈尔",
        x: words,
        y: 28,
        scaleX: 0.5,
        scaleY: 0.5,
      },
      {
        type: "Image",
        skin: "common/pro_common_jindubg.png",
        sizeGrid: "0,12,0,12",
        x: words,
        y: 56,
        width: 160,
        height: 22,
      },
      {
        type: "Image",
        var: `proBar${i}`,
        skin: "common/pro_common_jindu.png",
        sizeGrid: "0,10,0,10",
        x: words + 3,
        y: 60,
        width: BAR,
        height: 14,
      },
      { ...text, var: `proTxt${i}`, y: 57, fontSize: 18, align: "center" },
    ],
  } as const;
});

/**
 * The sign comes last to lie above the plates. It begins at 330 and overlaps the left ones, which
 * end at 370, but clears their words, which end at 326.
 */
export class Fight2v2HeadWidgetUI extends layout(BaseView, { width: 720, height: 210, mouseEnabled: false }, [
  ...heads,
  { type: "Image", skin: "qingyuan/img_qingyuan_vs.png", x: 330, y: 68, width: 78, height: 78 },
]) {}
