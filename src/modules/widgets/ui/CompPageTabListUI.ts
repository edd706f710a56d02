/*
 * Lays out a single row of page tabs and the cell that draws one of them, with a red dot that
 * starts hidden. Four cells fit the width: 4 × 153 plus 3 gaps of 6 is 630 of 632.
 */
import type { RedPoint } from "../../../base/GameEvents";
import { layout } from "../../../engine/layout/layout";
import { pageTab } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";

export interface PageTab {
  readonly label: string;
  readonly redPoints: readonly RedPoint[];
}

/**
 * The dot ends flush with the right edge of the cell, as 128 + 25 = 153.
 */
export class PageTabCell extends layout(ItemRender<PageTab>, { width: 153, height: 60 }, [
  { ...pageTab, var: "btn", y: 2 },
  {
    type: "Image",
    var: "redDot",
    name: "redDot",
    skin: "common/icon_common_hongdian.png",
    x: 128,
    y: 0,
    width: 25,
    height: 25,
    visible: false,
  },
]) {}

export class CompPageTabListUI extends layout(BaseView, { width: 632, height: 60 }, [
  { type: "List", var: "listTab", width: 632, height: 60, spaceX: 6, repeatY: 1, hScrollBarSkin: "" },
]) {}
