/*
 * Lays out the grand prize column in the size of an ordinary one, with a badge on each reward and
 * a tap area over the whole.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { HEIGHT, WIDTH } from "./MarriageTokenRewardItemUI";

/**
 * The slots start higher than in an ordinary column, as there is no title above them. Each badge
 * begins 14 above its slot and, being 34 high, covers the slot's upper 20.
 */
const [UPPER, LOWER] = [46, 186];
const badge = { type: "Image", skin: "common/quality_zongzi_dajiang.png", x: 4, width: 62, height: 34 } as const;

/** The level that everybody wants to reach. */
export class MarriageTokenStepRewardItemUI extends layout(
  ItemRender<RowOf<"pass_level">>,
  { width: WIDTH, height: HEIGHT },
  [
    { type: "Image", skin: "marriageToken/img_lie_dajiang.png", width: WIDTH, height: HEIGHT },
    { type: "Image", var: "imgBgDark", skin: "marriageToken/img_lie_liang.png", width: WIDTH, height: HEIGHT },
    { type: BaseItem, var: "reward1", x: 13, y: UPPER },
    { type: BaseItem, var: "reward2", x: 13, y: LOWER },
    { ...badge, y: UPPER - 14 },
    { ...badge, y: LOWER - 14 },
    { type: "Image", var: "btnAlpha", width: WIDTH, height: HEIGHT, mouseEnabled: true },
  ],
) {}
