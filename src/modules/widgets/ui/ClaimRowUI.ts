/*
 * Lays out a row with a text and its rewards on the left, a link beside them, and a column on the
 * right for progress, button, stamp and lock. The column and the link are tied to the right edge,
 * so they move with the row's width. Text and rewards have no width here, and button, stamp and
 * lock no height to stand at; these depend on the row's size and data.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { Claimable } from "../Claimable";

/**
 * Ground and right column use it too, so they stay as high as the row. The rewards are scaled and
 * end at 56 + 100 * 0.84 = 140, within it.
 */
export const CLAIM_ROW_HEIGHT = 158;
/**
 * The width of the whole right column, not just of the bar. The column stands 16 from the edge,
 * and the link keeps another 16 from it: 32 + 148 = 180. The stamp has its own numbers, 6 + 136 +
 * 6, and would need a change along with this one.
 */
export const BAR_WIDTH = 148;
/**
 * Shared by the track and its filling, which start out equally wide, so that a full bar covers its
 * track.
 */
const bar = { type: "Image", sizeGrid: "8,8,8,8", height: 26 } as const;

/** As wide as its list: the rewards take what the right column leaves. */
export class ClaimRowUI extends layout(ItemRender<Claimable>, { width: 660, height: CLAIM_ROW_HEIGHT }, [
  { type: "Image", var: "groundImg", sizeGrid: "24,24,24,24", left: 0, right: 0, height: CLAIM_ROW_HEIGHT },
  { type: "HTMLDivElement", var: "textHtml", x: 20, y: 14, height: 32, mouseEnabled: false },
  {
    type: "List",
    var: "rewardList",
    x: 20,
    y: 56,
    height: 100,
    scaleX: 0.84,
    scaleY: 0.84,
    spaceX: 8,
    repeatY: 1,
    hScrollBarSkin: "",
    cell: BaseItem,
  },
  {
    type: "Text",
    var: "linkTxt",
    right: 32 + BAR_WIDTH,
    y: 70,
    width: 140,
    height: 56,
    align: "right",
    valign: "middle",
    fontSize: 24,
    underline: true,
    color: "#2be45c",
    mouseEnabled: true,
  },
  {
    type: "Box",
    var: "side",
    right: 16,
    width: BAR_WIDTH,
    height: CLAIM_ROW_HEIGHT,
    child: [
      {
        type: "Box",
        var: "progressBox",
        y: 18,
        width: BAR_WIDTH,
        height: 26,
        child: [
          { ...bar, skin: "common/pro_common_jindubg.png", width: BAR_WIDTH },
          { ...bar, var: "barImg", skin: "common/pro_common_jindu.png", width: BAR_WIDTH },
          {
            type: "Text",
            var: "progressTxt",
            y: -2,
            width: BAR_WIDTH,
            height: 30,
            align: "center",
            valign: "middle",
            fontSize: 20,
            bold: true,
            color: "#ffffff",
            stroke: 3,
            strokeColor: "#14100c",
          },
        ],
      },
      {
        ...goldButton,
        var: "btn",
        width: BAR_WIDTH,
        height: 64,
        child: [{ ...redDot, var: "dotImg", x: BAR_WIDTH - 18, y: -8 }],
      },
      { type: "Image", var: "stampImg", x: 6, width: 136, height: 80 },
      {
        type: "Text",
        var: "lockTxt",
        width: BAR_WIDTH,
        height: 64,
        align: "center",
        valign: "middle",
        wordWrap: true,
        fontSize: 22,
        color: "#b8bfc9",
      },
    ],
  },
]) {}
