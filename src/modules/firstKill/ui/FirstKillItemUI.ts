/*
 * Lays out one cell of the first kill strip and defines the data it takes. FirstKillPanel builds a
 * KilledBoss for each row, and FirstKillItem turns it into the picture, texts and marks placed
 * here.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

/**
 * Spread first in each text, so that what follows can override it: lv narrows the width to 70 and
 * aligns left.
 */
const text = { type: "Text", width: 142, height: 26, align: "center", valign: "middle", fontSize: 20 } as const;

/**
 * Later nodes are drawn over earlier ones, which puts the killed mark and the red dot above the
 * head.
 */
export class FirstKillItemUI extends layout(ItemRender<KilledBoss>, { width: 142, height: 190 }, [
  { type: "Image", skin: "zongzi/frame_zongzi_shousha.png", y: 6, width: 142, height: 182 },
  { type: "Image", var: "head", x: 21, y: 18, width: 100, height: 100 },
  { type: "Image", var: "selImg", skin: "zongzi/frame_zongzi_shoushaxz.png", y: 6, width: 142, height: 182 },
  {
    ...text,
    var: "lv",
    x: 12,
    y: 14,
    width: 70,
    align: "left",
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { ...text, var: "nameTxt", y: 124, color: "#ffd592" },
  { ...text, var: "des", y: 152, fontSize: 18, color: "#b8bfc9" },
  { type: "Image", var: "killed", skin: "zongzi/img_zongzi_yijisha.png", x: 21, y: 50, width: 100, height: 50 },
  { ...redDot, var: "rp", x: 120, y: 0 },
]) {}

/** A boss with what its list says of it. */
export interface KilledBoss {
  readonly row: RowOf<"first_kill">;
  /**
   * Depends on the tab: the player's own kill, or a kill by anyone on the server.
   */
  readonly isKilled: boolean;
  /**
   * Follows the chosen tab as well, and lights the red dot.
   */
  readonly isClaimable: boolean;
}
