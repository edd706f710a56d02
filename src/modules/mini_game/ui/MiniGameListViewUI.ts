/*
 * Lays out four game pictures, two to a row, as a tree from which layout makes the base class.
 * Each picture carries its caption as a child, and games 3 and 4 also carry a mask and a lock.
 * These children take no mouse events, which leaves the picture as the part that can be clicked.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

const [WIDTH, HEIGHT] = [326, 466];

/**
 * Odd numbers stand on the left, and 3 and 4 in the lower row: 3 gives x 24 and y 630. The const
 * type parameter keeps the number literal, so that var has the type level3 and not string.
 */
const game = <const N extends 1 | 2 | 3 | 4>(n: N) =>
  ({
    type: "Image",
    var: `level${n}`,
    skin: `mini_game/img_youxi${n}.png`,
    mouseEnabled: true,
    x: n % 2 === 1 ? 24 : 370,
    y: n > 2 ? 630 : 146,
    width: WIDTH,
    height: HEIGHT,
  }) as const;

/**
 * One character to a line makes the words run downwards.
 */
const caption = (text: string) =>
  ({
    type: "Text",
    text: [...text].join("\n"),
    x: 262,
    y: 26,
    width: 44,
    height: 200,
    mouseEnabled: false,
    fontSize: 36,
    bold: true,
    leading: 6,
    color: "#ffe9b8",
    stroke: 4,
    strokeColor: "#1c1208",
  }) as const;

const closed = [
  {
    type: "Image",
    skin: "mini_game/mask_weikaifang.png",
    width: WIDTH,
    height: HEIGHT,
    mouseEnabled: false,
  },
  {
    type: "Image",
    skin: "common/icon_common_suo.png",
    x: 133,
    y: 200,
    width: 60,
    height: 66,
    mouseEnabled: false,
  },
] as const;

/** Four games, of which two wait to be opened. */
export class MiniGameListViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "mini_game/bg_youxi.jpg" },
  { type: "Image", skin: "mini_game/title_youxi.png", x: 160, y: 36, width: 400, height: 90, mouseEnabled: false },
  { ...game(1), child: [caption("倒斗秘境")] },
  { ...game(2), child: [caption("粽子狂潮")] },
  { ...game(3), child: [...closed, caption("地宫探宝")] },
  { ...game(4), child: [...closed, caption("古墓逃亡")] },
]) {}
