/*
 * Lays out one level column with two reward slots. Later children lie above earlier ones, so the
 * words for a missing reward show when the slot over them is hidden.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * The grand prize column shares this size, and the list box of the panel is just as high.
 */
export const [WIDTH, HEIGHT] = [126, 313];
/**
 * Tops of the two slots. The tap area begins at 62 and reaches 302, across both, and comes last so
 * that it lies over the rewards.
 */
const [UPPER, LOWER] = [62, 194];
const none = { type: "Text", text: "无奖励", width: WIDTH, align: "center", fontSize: 20, color: "#8a97a0" } as const;

/** A level: its award for everybody above the one for who has activated the pass. */
export class MarriageTokenRewardItemUI extends layout(
  ItemRender<RowOf<"pass_level">>,
  { width: WIDTH, height: HEIGHT },
  [
    { type: "Image", skin: "marriageToken/img_lie.png", width: WIDTH, height: HEIGHT },
    { type: "Image", var: "imgBgDark", skin: "marriageToken/img_lie_liang.png", width: WIDTH, height: HEIGHT },
    {
      type: "Text",
      var: "txtTitle",
      y: 12,
      width: WIDTH,
      align: "center",
      fontSize: 22,
      bold: true,
      color: "#ffe9b8",
      stroke: 3,
      strokeColor: "#2a1020",
    },
    { ...none, y: UPPER + 38 },
    { ...none, y: LOWER + 38 },
    { type: BaseItem, var: "reward1", x: 13, y: UPPER },
    { type: BaseItem, var: "reward2", x: 13, y: LOWER },
    { type: "Image", var: "btnAlpha", y: UPPER, width: WIDTH, height: 240, mouseEnabled: true },
  ],
) {}
