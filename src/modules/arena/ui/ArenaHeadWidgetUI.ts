/*
 * Lays out two mirrored heads, each with a name and a life bar, and a sign between them. One map
 * builds both boxes and ends their variable names in 1 for the player and 2 for the opponent. The
 * view takes no mouse input.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * Spread first in each text, so that later fields can override it, as fontSize 18 does for the
 * life text.
 */
const text = { type: "Text", fontSize: 20, color: "#ffffff", stroke: 2, strokeColor: "#101010", width: 170 } as const;

/** The player at the left, his opponent at the right. */
const heads = ([1, 2] as const).map((i) => {
  const isOwn = i === 1;
  // Left edge of the box, then of the head and of the words inside it. The boxes cover 40 to 340
  // and 380 to 680, which leaves 40 free at both ends of 720.
  const [x, head, words] = isOwn ? [40, 0, 96] : [380, 212, 34];
  return {
    type: "Box",
    x,
    width: 300,
    height: 90,
    child: [
      {
        type: "Image",
        skin: isOwn ? "qingyuan/img_qingyuan_zhan1.png" : "qingyuan/img_qingyuan_zhan2.png",
        width: 300,
        height: 88,
      },
      { type: "Image", var: `headIcon${i}`, x: head + 3, y: 4, width: 101, height: 101, scaleX: 0.79, scaleY: 0.79 },
      { ...text, var: `nameTxt${i}`, x: words, y: 12, align: isOwn ? "left" : "right" },
      {
        type: "Image",
        skin: "common/pro_common_jindubg.png",
        sizeGrid: "0,12,0,12",
        x: words,
        y: 46,
        width: 168,
        height: 24,
      },
      {
        type: "Image",
        var: `lifeBar${i}`,
        skin: "common/pro_common_jindu.png",
        sizeGrid: "0,10,0,10",
        x: words + 3,
        y: 50,
        width: 162,
        height: 16,
      },
      { ...text, var: `lifeTxt${i}`, x: words, y: 48, fontSize: 18, align: "center" },
    ],
  } as const;
});

/**
 * The sign is centred: 321 plus half of 78 is 360, the middle of 720.
 */
export class ArenaHeadWidgetUI extends layout(BaseView, { width: 720, height: 100, mouseEnabled: false }, [
  ...heads,
  { type: "Image", skin: "qingyuan/img_qingyuan_vs.png", x: 321, y: 6, width: 78, height: 78 },
]) {}
